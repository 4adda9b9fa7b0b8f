import type { PanelRow } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { kindsOf } from './BlockKind';
import { postLink } from './linkRows';
import { styleMenu } from './styleRows';

const excerpt: PanelRow<Block> = { control: 'switch', field: 'showExcerpt', label: 'Show Excerpt' };

/** Style 2 puts the title into the picture and has no room for an excerpt. */
const excerptOfCards: PanelRow<Block> = { ...excerpt, when: ({ style }) => style !== 'STYLE2' };

export const postKinds = kindsOf(
  { group: 'Post Layout', platforms: ['woocommerce', 'wordPressBlog'], content: [postLink] },
  {
    postList: { style: [styleMenu(3, 'STYLE3'), excerptOfCards] },
    postListTile: { style: [styleMenu(2), excerpt] },
    postScroll: {
      style: [styleMenu(2), excerptOfCards],
      // New strips of posts are high enough for style 1, where the title and the excerpt stand below the picture.
      initialValues: () => ({ childWidth: 330, childHeight: 236 }),
    },
    postSlider: { style: [styleMenu(2)] },
  },
);
