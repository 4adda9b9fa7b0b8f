import type { ReactNode } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { IconView } from '../../../toolkit/controls/IconView';
import { ProgressCircle } from '../../../toolkit/controls/ProgressCircle';
import { useLook } from '../../../toolkit/theme/useLook';
import './ShopPicture.css';

export interface ShopPictureProps {
  address: string;
  alt?: string;
  /** Of the icon that tells that there is no picture. */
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

/** Products are drawn on white: laid over each other like two slides, they stand on the theme's own colour. */
export const ShopPictureGround = ({ className, children }: { className: string; children: ReactNode }) => (
  <div className={`shop-picture-ground ${className}`} data-brightness={useLook().brightness}>
    {children}
  </div>
);
