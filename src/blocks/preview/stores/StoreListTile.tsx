import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockTiles } from '../frame/BlockRows';
import { ShopPicture } from '../frame/ShopPicture';
import { storesOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { GoodsTile } from '../products/GoodsTile';

export const StoreListTile = observer(function StoreListTile({ block }: BlockPreviewProps) {
  return (
    <BlockTiles block={block} items={storesOf(block, useAppModel())}>
      {(store) => (
        <GoodsTile block={block} goods={store} place="storeInTile" picture={<ShopPicture address={store.icon} />} />
      )}
    </BlockTiles>
  );
});
