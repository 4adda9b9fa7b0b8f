import { kindsOf } from './BlockKind';
import { postLink } from './linkRows';
import { styleOptions } from './styleRows';

export const postKinds = kindsOf(
  {
    group: 'Post Layout',
    platforms: ['woocommerce', 'wordPressBlog'],
    content: [postLink],
    style: [
      { control: 'choice', field: 'style', label: 'Style', options: styleOptions(6) },
      { control: 'switch', field: 'showExcerpt', label: 'Show Excerpt' },
    ],
  },
  {
    postList: { label: 'Post List' },
    postListTile: { label: 'Post List Tile' },
    postScroll: { label: 'Post Scroll' },
    postSlider: { label: 'Post Slider' },
  },
);
