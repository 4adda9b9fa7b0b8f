import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import type { Product } from '../../../model/product';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';

/** Fills its place in the way that is set for all products of the app. */
export const ProductPicture = observer(function ProductPicture({ product }: { product: Product }) {
  const { imageFit } = useAppModel().design.appSettings.content.productSettings;
  return <NetworkImage address={product.images[0]?.src ?? ''} fit={imageFit} />;
});
