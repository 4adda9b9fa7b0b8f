import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockCard } from '../frame/BlockCard';
import { BlockRows } from '../frame/BlockRows';
import { ShopPicture } from '../frame/ShopPicture';
import { storesOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { GoodsDetails, GoodsName } from '../products/GoodsTexts';
import './StoreList.css';

export const StoreList = observer(function StoreList({ block }: BlockPreviewProps) {
  return (
    <BlockRows block={block} items={storesOf(block, useAppModel())} sides={block.mainAxisSpacing}>
      {(store) => (
        <div className="store-in-list">
          <BlockCard block={block} height={block.childHeight}>
            <ShopPicture address={store.banner} />
          </BlockCard>
          <GoodsName goods={store} place="storeInList" />
          <GoodsDetails goods={store} place="storeInList" />
        </div>
      )}
    </BlockRows>
  );
});
