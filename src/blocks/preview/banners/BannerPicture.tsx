import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { MenuItem } from '../../../model/menuItem';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { IconView } from '../../../toolkit/controls/IconView';

export interface BannerPictureProps {
  banner: MenuItem;
  /** A CSS colour behind a picture that isn't there. */
  placeholderColor?: string;
}

export const BannerPicture = observer(function BannerPicture({ banner, placeholderColor }: BannerPictureProps) {
  return (
    <NetworkImage
      address={banner.image}
      placeholder={!banner.image && <IconView icon={editorIcon('image')} color="var(--outline)" />}
      placeholderColor={placeholderColor}
    />
  );
});
