import { carouselSettings } from '../../../model/carouselSettings';
import { animatedTexts, htmlTexts, texts } from '../children/childKinds';
import { animatedTextSettings } from './animatedTextSettings';
import type { BlockKind } from './BlockKind';
import { textChildren } from './newContent';
import { sampleHtml, samplePhrases, sampleTexts } from './sampleTexts';
import { carouselSettingsRow } from './styleRows';

export const textKinds = {
  textList: {
    group: 'Text Layout',
    initialValues: () => ({ children: textChildren(sampleTexts) }),
    children: texts,
  },
  animatedText: {
    group: 'Animated Text Layout',
    platforms: ['woocommerce', 'odoo'],
    initialValues: () => ({ childHeight: 80, children: textChildren(samplePhrases) }),
    children: animatedTexts,
    style: [carouselSettingsRow('Animated Text Settings', carouselSettings.make, animatedTextSettings)],
  },
  htmlList: {
    group: 'HTML Layout',
    initialValues: () => ({ children: textChildren([sampleHtml]) }),
    children: htmlTexts,
  },
} satisfies Record<string, BlockKind>;
