import { observer } from 'mobx-react-lite';
import { SampleShop } from '../../blocks/editor/chooser/SampleShop';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import { ProductScroll } from '../../blocks/preview/products/ProductScroll';
import type { AppSettings } from '../../model/appSettings';
import { newBlock } from '../../model/block';

/** A row of the shop's products. With `settings` it has the height that is set for related products. */
export const SampleProducts = observer(function SampleProducts({ settings }: { settings?: AppSettings }) {
  const block = newBlock({
    blockType: 'productScroll',
    title: 'Sample Products',
    childHeight: settings?.relatedProductHeight ?? 320,
  });
  return (
    <BlockEditorContext value={null}>
      <SampleShop>
        <ProductScroll block={block} />
      </SampleShop>
    </BlockEditorContext>
  );
});
