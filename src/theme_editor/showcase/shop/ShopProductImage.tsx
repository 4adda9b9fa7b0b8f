import { ShopPicture, ShopPictureGround } from './ShopPicture';
import './ShopProductImage.css';
import type { ShopProduct } from './shopProducts';

export const ShopProductImage = ({ product }: { product: ShopProduct }) => (
  <ShopPictureGround className="shop-product-image">
    <ShopPicture address={product.pictures[0]!} iconSize={80} />
  </ShopPictureGround>
);
