import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { MenuItem } from '../../../model/menuItem';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { IconView } from '../../../toolkit/controls/IconView';
import { useIsEditable } from '../BlockEditorContext';
import './BannerPicture.css';

export interface BannerPictureProps {
  banner: MenuItem;
  /** The CSS colour that shows while the picture loads, and if there is none. */
  placeholderColor?: string;
}

export const BannerPicture = observer(function BannerPicture({ banner, placeholderColor }: BannerPictureProps) {
  return (
    <NetworkImage
      address={banner.image}
      failure={<NoPicture word={banner.image ? 'No picture found' : 'Choose a picture'} />}
      placeholderColor={placeholderColor}
    />
  );
});

/** Stands for a missing picture, and tells the owner about it. */
const NoPicture = ({ word }: { word: string }) => (
  <span className="no-banner-picture">
    <IconView icon={editorIcon('image')} color="var(--outline)" />
    {useIsEditable() && word}
  </span>
);
