import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { ShopPicture } from '../frame/ShopPicture';
import { postsOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BlockSlider, SlideCard } from '../sliders/BlockSlider';
import { CaptionedPicture } from './CaptionedPicture';

/** The dots would stand in the titles, where there are any. */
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
