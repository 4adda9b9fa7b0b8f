import { ShopPicture, ShopPictureGround } from './ShopPicture';
import './ShopProductImage.css';
import type { SampleProduct } from './sampleProducts';

export const ShopProductImage = ({ product }: { product: SampleProduct }) => (
  <ShopPictureGround className="shop-product-image">
    <ShopPicture address={product.pictures[0]!} iconSize={80} />
  </ShopPictureGround>
);
