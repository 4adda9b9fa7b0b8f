import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { NetworkImage, type NetworkImageProps } from '../../../toolkit/content/NetworkImage';
import { IconView } from '../../../toolkit/controls/IconView';

export type ShopPictureProps = Pick<NetworkImageProps, 'address' | 'fit' | 'placeholderColor'>;

/** The picture of something that the shop has. Not everything has one. */
export const ShopPicture = (picture: ShopPictureProps) => (
  <NetworkImage
    {...picture}
    placeholder={!picture.address && <IconView icon={editorIcon('image')} color="var(--outline)" />}
  />
);
