import { editorIcon } from '../catalogues/icons/editorIcons';
import { Thumbnail } from '../toolkit/content/Thumbnail';
import { IconView } from '../toolkit/controls/IconView';
import { useViews } from '../toolkit/navigation/useViews';
import { PageTile, type Unset } from './PageTile';
import { pickFilm, pickPicture } from './pickers/pickPicture';

export interface PictureFieldProps {
  label: string;
  /** The address of a picture or film. */
  value: string | null;
  onChange: (address: string) => void;
  help?: string;
  /** Offers films alone, where the site can tell them from pictures. */
  isFilm?: boolean;
  /** Takes what is marked in the folders of a server also on the way back. */
  countsOnBack?: boolean;
  unset?: Unset;
}

/** A picture or film of the shop. */
export function PictureField({ label, value, onChange, help, isFilm, countsOnBack, unset }: PictureFieldProps) {
  const views = useViews();
  const pick = async () => {
    const address = await (isFilm ? pickFilm : pickPicture)(views, value ?? '', countsOnBack ? onChange : undefined);
    if (address) onChange(address);
  };
  return (
    <PageTile
      label={label}
      picture={
        value && <Thumbnail address={value} width={40} placeholder={<IconView icon={editorIcon('photo_outlined')} />} />
      }
      value={help}
      unset={unset}
      onPress={pick}
    />
  );
}
