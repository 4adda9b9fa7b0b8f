import type { ReactNode } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PreviewedPage } from '../../editor_kit/PreviewedPage';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useMediaQuery, wideWindow } from '../../toolkit/layouts/useMediaQuery';
import { editedBrightness } from '../../toolkit/navigation/edited';
import { useViews } from '../../toolkit/navigation/useViews';

/** Opens the whole menu on a phone, where the preview above the rows has room for a part of the menu only. */
export function ViewButton({ preview }: { preview: ReactNode }) {
  const { open } = useViews();
  const isWide = useMediaQuery(wideWindow);
  if (isWide) return null;
  return (
    <IconButton
      label="View"
      icon={editorIcon('cupertino.eye')}
      onPress={() => open(<PreviewedPage title="View" preview={preview} brightness={editedBrightness()} />)}
    />
  );
}
