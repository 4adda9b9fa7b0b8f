import { editorIcon } from '../catalogues/icons/editorIcons';
import type { Glyph } from '../catalogues/icons/glyph';
import { Thumbnail } from '../toolkit/content/Thumbnail';
import { IconView } from '../toolkit/controls/IconView';
import { useViews } from '../toolkit/navigation/useViews';
import { PageTile } from './PageTile';
import { pickFilm, pickPicture } from './pickers/pickPicture';
import type { RowAction } from './RowButton';

export interface PictureFieldProps {
  label: string;
  /** Leads the row while there is no picture. */
  icon?: Glyph;
  /** The address of a picture or film. */
  value: string | null;
  onChange: (address: string) => void;
  help?: string;
  /** Offers films alone, where the site can tell them from pictures. */
  isFilm?: boolean;
  /** Takes what is marked in the folders of a server also on the way back. */
  countsOnBack?: boolean;
  action?: RowAction;
}

/** A picture or film of the shop. */
export function PictureField(field: PictureFieldProps) {
  const { label, icon, value, onChange, help, isFilm, countsOnBack, action } = field;
  const views = useViews();
  const pick = async () => {
    const address = await (isFilm ? pickFilm : pickPicture)(views, value ?? '', countsOnBack ? onChange : undefined);
    if (address !== undefined) onChange(address);
  };
  return (
    <PageTile
      label={label}
      icon={icon}
      picture={
        value && <Thumbnail address={value} width={40} placeholder={<IconView icon={editorIcon('photo_outlined')} />} />
      }
      value={help}
      action={action}
      onPress={pick}
    />
  );
}
