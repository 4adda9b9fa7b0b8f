import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockStrip } from '../frame/BlockStrip';
import { ShopPicture } from '../frame/ShopPicture';
import { storesOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { GoodsCard } from '../products/GoodsCard';

/** Its cards have one size in the shop's app, whatever the block says. */
export const StoreScroll = observer(function StoreScroll({ block }: BlockPreviewProps) {
  return (
    <BlockStrip block={block} items={storesOf(block, useAppModel())} height={270} tileWidth={330}>
      {(store) => (
        <GoodsCard block={block} goods={store} place="storeInStrip" picture={<ShopPicture address={store.banner} />} />
      )}
    </BlockStrip>
  );
});
