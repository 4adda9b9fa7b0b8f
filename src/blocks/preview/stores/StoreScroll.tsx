import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockStrip } from '../frame/BlockStrip';
import { ShopPicture } from '../frame/ShopPicture';
import { storesOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { GoodsCard } from '../products/GoodsCard';
import { longestTexts } from '../products/GoodsTexts';

/** A strip of stores. In the shop's app its cards have a fixed size, whatever the block stores. */
export const StoreScroll = observer(function StoreScroll({ block }: BlockPreviewProps) {
  const stores = storesOf(block, useAppModel());
  const longest = longestTexts(stores);
  return (
    <BlockStrip block={block} items={stores} height={270} tileWidth={330}>
      {(store) => (
        <GoodsCard
          block={block}
          goods={store}
          place="storeInStrip"
          longest={longest}
          picture={<ShopPicture address={store.banner} />}
        />
      )}
    </BlockStrip>
  );
});
