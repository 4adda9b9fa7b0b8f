import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockStrip } from '../frame/BlockStrip';
import { ShopPicture } from '../frame/ShopPicture';
import { storesOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { GoodsCard } from '../products/GoodsCard';
import { longestTexts } from '../products/GoodsTexts';

/** Its cards have one size in the shop's app, whatever the block says. */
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
