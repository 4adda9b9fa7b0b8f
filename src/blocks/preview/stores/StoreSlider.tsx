import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { ShopPicture } from '../frame/ShopPicture';
import { storesOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BlockSlider, SlideCard } from '../sliders/BlockSlider';

export const StoreSlider = observer(function StoreSlider({ block }: BlockPreviewProps) {
  return (
    <BlockSlider block={block} items={storesOf(block, useAppModel())}>
      {(store) => (
        <SlideCard block={block} item={store}>
          <ShopPicture address={store.banner} />
        </SlideCard>
      )}
    </BlockSlider>
  );
});
