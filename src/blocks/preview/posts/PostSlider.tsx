import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { ShopPicture } from '../frame/ShopPicture';
import { postsOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BlockSlider, SlideCard } from '../sliders/BlockSlider';
import { CaptionedPicture } from './CaptionedPicture';

/** A slider of posts. It has no page dots in style 2, because they would cover the titles. */
export const PostSlider = observer(function PostSlider({ block }: BlockPreviewProps) {
  const isCaptioned = block.style === 'STYLE2';
  return (
    <BlockSlider block={block} items={postsOf(block, useAppModel())} {...(isCaptioned && { marks: null })}>
      {(post) => (
        <SlideCard block={block} item={post}>
          {isCaptioned ? <CaptionedPicture post={post} /> : <ShopPicture address={post.image} />}
        </SlideCard>
      )}
    </BlockSlider>
  );
});
