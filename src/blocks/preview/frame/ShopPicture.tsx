import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { NetworkImage, type NetworkImageProps } from '../../../toolkit/content/NetworkImage';
import { IconView } from '../../../toolkit/controls/IconView';

export type ShopPictureProps = Pick<NetworkImageProps, 'address' | 'fit' | 'placeholderColor'>;

/** The picture of a product, category, store or post. If there is none, an icon replaces it. */
export const ShopPicture = (picture: ShopPictureProps) => (
  <NetworkImage
    {...picture}
    placeholder={!picture.address && <IconView icon={editorIcon('image')} color="var(--outline)" />}
  />
);
