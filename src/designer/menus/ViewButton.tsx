import type { ReactNode } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PreviewedPage } from '../../editor_kit/PreviewedPage';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useMediaQuery, wideWindow } from '../../toolkit/layouts/useMediaQuery';
import { useViews } from '../../toolkit/navigation/useViews';

/** On a phone the rows leave room for a piece of a menu only. This shows all of it. */
export function ViewButton({ preview }: { preview: ReactNode }) {
  const { open } = useViews();
  const isWide = useMediaQuery(wideWindow);
  if (isWide) return null;
  return (
    <IconButton
      label="View"
      icon={editorIcon('cupertino.eye')}
      onPress={() => open(<PreviewedPage title="View" preview={preview} />)}
    />
  );
}
