import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import type { Block } from '../../../model/block';
import type { Post } from '../../../model/storeData';
import { BlockTiles } from '../frame/BlockRows';
import { BlockTile, TilePicture } from '../frame/BlockTile';
import { ShopPicture } from '../frame/ShopPicture';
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
    <TilePicture block={block} width={80}>
      <ShopPicture address={post.image} />
    </TilePicture>
  );
  return (
    <BlockTile {...{ [side]: picture }} title={<PostTitle post={post} />}>
      {block.showExcerpt && <PostExcerpt post={post} />}
    </BlockTile>
  );
});
