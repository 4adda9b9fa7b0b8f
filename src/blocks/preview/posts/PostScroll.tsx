import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockStrip } from '../frame/BlockStrip';
import { postsOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { PostCard } from './PostCard';

const roomForTexts = 44;

export const PostScroll = observer(function PostScroll({ block }: BlockPreviewProps) {
  const { top, bottom } = block.blockPadding;
  return (
    <BlockStrip
      block={block}
      items={postsOf(block, useAppModel())}
      height={block.childHeight + top + bottom + roomForTexts}
      tileWidth={330}
    >
      {(post) => <PostCard block={block} post={post} place="strip" />}
    </BlockStrip>
  );
});
