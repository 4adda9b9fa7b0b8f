import type { ReactNode } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { IconView } from '../../../toolkit/controls/IconView';
import { ProgressCircle } from '../../../toolkit/controls/ProgressCircle';
import { useLook } from '../../../toolkit/theme/useLook';
import type { SampleProduct } from './sampleProducts';
import './ShopPicture.css';

export const ShopProductImage = ({ product }: { product: SampleProduct }) => (
  <ShopPictureGround className="shop-product-image">
    <ShopPicture address={product.pictures[0]!} iconSize={80} />
  </ShopPictureGround>
);

interface ShopPictureProps {
  address: string;
  alt?: string;
  /** The size of the icon that replaces a missing picture. */
  iconSize: number;
}

export const ShopPicture = ({ iconSize, ...picture }: ShopPictureProps) => (
  <NetworkImage
    {...picture}
    fit="contain"
    placeholderColor="transparent"
    placeholder={<ProgressCircle />}
    failure={<IconView icon={editorIcon('image_not_supported_outlined')} size={iconSize} />}
  />
);

/**
 * The background of product pictures. The white parts of a picture take on its colour, because the two are multiplied.
 */
export const ShopPictureGround = ({ className, children }: { className: string; children: ReactNode }) => (
  <div className={`shop-picture-ground ${className}`} data-brightness={useLook().brightness}>
    {children}
  </div>
);
