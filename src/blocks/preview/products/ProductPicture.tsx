import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import type { Product } from '../../../model/product';
import { ShopPicture } from '../frame/ShopPicture';

/** The first picture of a product. The app's settings say how pictures of products fill their place. */
export const ProductPicture = observer(function ProductPicture({ product }: { product: Product }) {
  const { imageFit } = useAppModel().design.appSettings.content.productSettings;
  return <ShopPicture address={product.images[0]?.src ?? ''} fit={imageFit} />;
});
