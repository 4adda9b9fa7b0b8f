import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { MenuItem } from '../../../model/menuItem';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { IconView } from '../../../toolkit/controls/IconView';
import { useIsEditable } from '../BlockEditorContext';
import './BannerPicture.css';

export interface BannerPictureProps {
  banner: MenuItem;
  /** A CSS colour behind a picture that isn't there. */
  placeholderColor?: string;
}

export const BannerPicture = observer(function BannerPicture({ banner, placeholderColor }: BannerPictureProps) {
  return (
    <NetworkImage
      address={banner.image}
      placeholder={!banner.image && <NoPicture />}
      placeholderColor={placeholderColor}
    />
  );
});

/** Asks the owner for one. */
const NoPicture = () => (
  <span className="no-banner-picture">
    <IconView icon={editorIcon('image')} color="var(--outline)" />
    {useIsEditable() && 'Choose a picture'}
  </span>
);
