import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import type { Block } from '../../../model/block';
import type { Post } from '../../../model/storeData';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { BlockCard } from '../frame/BlockCard';
import { BlockTiles } from '../frame/BlockRows';
import { BlockTile } from '../frame/BlockTile';
import { postsOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { PostExcerpt, PostTitle } from './PostTexts';

export const PostListTile = observer(function PostListTile({ block }: BlockPreviewProps) {
  return (
    <BlockTiles block={block} items={postsOf(block, useAppModel())}>
      {(post) => <PostTile block={block} post={post} />}
    </BlockTiles>
  );
});

const PostTile = observer(function PostTile({ block, post }: { block: Block; post: Post }) {
  const side = block.style === 'STYLE2' ? 'trailing' : 'leading';
  const picture = (
    <BlockCard block={block} elevation={0} height={56} style={{ flex: 'none', width: 80 }}>
      <NetworkImage address={post.image} />
    </BlockCard>
  );
  return (
    <BlockTile {...{ [side]: picture }} title={<PostTitle post={post} />}>
      {block.showExcerpt && <PostExcerpt post={post} />}
    </BlockTile>
  );
});
