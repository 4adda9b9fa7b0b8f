import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { SampleShop } from '../../blocks/editor/chooser/SampleShop';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import { ProductScroll } from '../../blocks/preview/products/ProductScroll';
import type { AppSettings } from '../../model/appSettings';
import { newBlock } from '../../model/block';
import { useOnChange } from '../../toolkit/layouts/useOnChange';

/** A row of the shop's products. With `settings` it has the height that is set for related products. */
export const SampleProducts = observer(function SampleProducts({ settings }: { settings?: AppSettings }) {
  const childHeight = settings?.relatedProductHeight ?? 320;
  const block = newBlock({ blockType: 'productScroll', title: 'Sample Products', childHeight });
  const end = useRef<HTMLDivElement>(null);
  // On a phone, the lower edge that the owner moves would be out of view.
  useOnChange(childHeight, () => end.current!.scrollIntoView({ block: 'nearest' }));
  return (
    <BlockEditorContext value={null}>
      <SampleShop>
        <ProductScroll block={block} />
      </SampleShop>
      <div ref={end} />
    </BlockEditorContext>
  );
});
