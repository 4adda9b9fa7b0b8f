import { carouselSettings } from '../../../model/carouselSettings';
import { AnimatedTextSettingsEditor } from '../AnimatedTextSettingsEditor';
import { markups, texts } from '../children/childKinds';
import type { BlockKind } from './BlockKind';
import { childrenThatSay } from './newContent';
import { sampleHtml, samplePhrases, sampleTexts } from './sampleTexts';
import { movementRow } from './styleRows';

export const textKinds = {
  textList: {
    group: 'Text Layout',
    fresh: () => ({ children: childrenThatSay(sampleTexts) }),
    children: texts,
  },
  animatedText: {
    group: 'Animated Text Layout',
    platforms: ['woocommerce', 'odoo'],
    fresh: () => ({ childHeight: 80, children: childrenThatSay(samplePhrases) }),
    children: texts,
    style: [
      movementRow('Animated Text Settings', carouselSettings.make, (block, { open }) =>
        open(<AnimatedTextSettingsEditor block={block} />),
      ),
    ],
  },
  htmlList: {
    group: 'HTML Layout',
    fresh: () => ({ children: childrenThatSay([sampleHtml]) }),
    children: markups,
  },
} satisfies Record<string, BlockKind>;
