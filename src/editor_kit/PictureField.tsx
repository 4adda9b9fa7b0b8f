import { useState } from 'react';
import { editorIcon } from '../catalogues/icons/editorIcons';
import type { Glyph } from '../catalogues/icons/glyph';
import { Thumbnail } from '../toolkit/content/Thumbnail';
import { IconView } from '../toolkit/controls/IconView';
import { useViews } from '../toolkit/navigation/useViews';
import { PageTile } from './PageTile';
import { pickPicture, pickVideo } from './pickers/pickPicture';
import type { RowAction } from './RowButton';

export interface PictureFieldProps {
  label: string;
  /** The row's icon while there is no picture. */
  icon?: Glyph;
  value: string | null;
  onChange: (address: string) => void;
  help?: string;
  /** Offers only videos, if the site can tell them from pictures. */
  isVideo?: boolean;
  /** In the folders of an OpenCart server, takes over a marked picture even when the owner goes back. */
  countsOnBack?: boolean;
  action?: RowAction;
}

export function PictureField(field: PictureFieldProps) {
  const { label, icon, value, onChange, help, isVideo, countsOnBack, action } = field;
  const views = useViews();
  const [missing, setMissing] = useState<string | null>(null);
  const pick = async () => {
    const address = await (isVideo ? pickVideo : pickPicture)(views, value ?? '', countsOnBack ? onChange : undefined);
    if (address !== undefined) onChange(address);
  };
  return (
    <PageTile
      label={label}
      icon={icon}
      picture={
        value && (
          <Thumbnail
            address={value}
            width={40}
            placeholder={<IconView icon={editorIcon('photo_outlined')} />}
            onFailure={() => setMissing(value)}
          />
        )
      }
      value={value && value === missing ? `No ${isVideo ? 'video' : 'picture'} found at its address` : help}
      action={action}
      onPress={pick}
    />
  );
}
