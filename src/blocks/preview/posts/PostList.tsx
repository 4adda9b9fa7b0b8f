import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockRows } from '../frame/BlockRows';
import { postsOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { PostCard } from './PostCard';

export const PostList = observer(function PostList({ block }: BlockPreviewProps) {
  return (
    <BlockRows block={block} items={postsOf(block, useAppModel())} sides={block.mainAxisSpacing}>
      {(post) => <PostCard block={block} post={post} place="list" />}
    </BlockRows>
  );
});
