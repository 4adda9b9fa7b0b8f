import { PostLinkChooser, PostLinkName } from '../../../editor_kit/links/BlockLinkChooser';
import type { PanelRow } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { kindsOf } from './BlockKind';
import { styleOptions } from './styleRows';

const link: PanelRow<Block> = {
  control: 'page',
  label: 'Link',
  value: (block) => <PostLinkName block={block} />,
  open: (block, { open }) => open(<PostLinkChooser block={block} />),
};

export const postKinds = kindsOf(
  {
    group: 'Post Layout',
    platforms: ['woocommerce', 'wordPressBlog'],
    content: [link],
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
