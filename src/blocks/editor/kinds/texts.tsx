import { carouselSettings } from '../../../model/carouselSettings';
import { isSameRecord } from '../../../model/isSameRecord';
import { AnimatedTextSettingsEditor } from '../AnimatedTextSettingsEditor';
import { markups, texts } from '../children/childKinds';
import type { BlockKind } from './BlockKind';
import { childrenThatSay } from './newContent';
import { sampleHtml, samplePhrases, sampleTexts } from './sampleTexts';

export const textKinds = {
  textList: {
    label: 'Text List',
    group: 'Text Layout',
    fresh: () => ({ children: childrenThatSay(sampleTexts) }),
    children: texts,
  },
  animatedText: {
    label: 'Animated Text',
    group: 'Animated Text Layout',
    platforms: ['woocommerce', 'odoo'],
    fresh: () => ({ childHeight: 80, children: childrenThatSay(samplePhrases) }),
    children: texts,
    style: [
      {
        control: 'page',
        label: 'Animated Text Settings',
        open: (block, { open }) => open(<AnimatedTextSettingsEditor block={block} />),
        unset: {
          when: ({ blockSettings }) => !isSameRecord(carouselSettings, blockSettings, carouselSettings.make()),
          do: (block) => {
            block.blockSettings = carouselSettings.make();
          },
        },
      },
    ],
  },
  htmlList: {
    label: 'HTML List',
    group: 'HTML Layout',
    fresh: () => ({ children: childrenThatSay([sampleHtml]) }),
    children: markups,
  },
} satisfies Record<string, BlockKind>;
