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
  },
  htmlList: {
    label: 'HTML List',
    group: 'HTML Layout',
    fresh: () => ({ children: childrenThatSay([sampleHtml]) }),
    children: markups,
  },
} satisfies Record<string, BlockKind>;
