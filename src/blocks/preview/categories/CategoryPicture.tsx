import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { Category } from '../../../model/storeData';
import { NetworkImage, type NetworkImageProps } from '../../../toolkit/content/NetworkImage';
import { IconView } from '../../../toolkit/controls/IconView';

export interface CategoryPictureProps extends Pick<NetworkImageProps, 'fit' | 'placeholderColor'> {
  category: Category;
}

/** Shops have categories without a picture. */
export const CategoryPicture = ({ category, ...picture }: CategoryPictureProps) => (
  <NetworkImage
    {...picture}
    address={category.image}
    placeholder={!category.image && <IconView icon={editorIcon('image')} color="var(--outline)" />}
  />
);
