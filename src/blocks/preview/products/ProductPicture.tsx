import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import type { Product } from '../../../model/product';
import { ShopPicture } from '../frame/ShopPicture';

/** Fills its place in the way that is set for all products of the app. */
export const ProductPicture = observer(function ProductPicture({ product }: { product: Product }) {
  const { imageFit } = useAppModel().design.appSettings.content.productSettings;
  return <ShopPicture address={product.images[0]?.src ?? ''} fit={imageFit} />;
});
