import type { PanelRow } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { kindsOf } from './BlockKind';
import { postLink } from './linkRows';
import { styleMenu } from './styleRows';

const excerpt: PanelRow<Block> = { control: 'switch', field: 'showExcerpt', label: 'Show Excerpt' };

/** A card with its title in the picture has no room for more. */
const excerptOfCards: PanelRow<Block> = { ...excerpt, when: ({ style }) => style !== 'STYLE2' };

export const postKinds = kindsOf(
  { group: 'Post Layout', platforms: ['woocommerce', 'wordPressBlog'], content: [postLink] },
  {
    postList: { style: [styleMenu(3, 'STYLE3'), excerptOfCards] },
    postListTile: { style: [styleMenu(2), excerpt] },
    postScroll: {
      style: [styleMenu(2), excerptOfCards],
      // Pictures that have their titles in them fill the cards, and there is room for all that stands below the others.
      fresh: () => ({ childWidth: 330, childHeight: 236 }),
    },
    postSlider: { style: [styleMenu(2)] },
  },
);
