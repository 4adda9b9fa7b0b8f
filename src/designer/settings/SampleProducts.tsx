import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import { BlockFrame } from '../../blocks/preview/frame/BlockFrame';
import { ProductScroll } from '../../blocks/preview/products/ProductScroll';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { AppSettings } from '../../model/appSettings';
import { newBlock } from '../../model/block';
import { Notice } from '../../toolkit/content/Notice';

/** A row of the shop's products, as high as related ones where settings are given. */
export const SampleProducts = observer(function SampleProducts({ settings }: { settings?: AppSettings }) {
  const { bootstrap } = useAppModel();
  const block = newBlock({
    blockType: 'productScroll',
    title: 'Sample Products',
    childHeight: settings?.relatedProductHeight ?? 320,
  });
  return (
    <BlockEditorContext value={null}>
      {bootstrap.recentProducts.length > 0 ? (
        <ProductScroll block={block} />
      ) : (
        <BlockFrame block={block}>
          <Notice icon={editorIcon('shopping_bag_outlined')} title="The shop has no products yet" />
        </BlockFrame>
      )}
    </BlockEditorContext>
  );
});
