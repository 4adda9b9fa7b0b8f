import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { ownThemeOf } from '../../theme_store/ownTheme';
import { ThemeScope, useThemes } from '../../toolkit/theme/ThemeScope';
import { useLook } from '../../toolkit/theme/useLook';

export interface OwnThemeProps {
  document: SavedDocument<object>;
  children: ReactNode;
}

/**
 * Shows `children`, and pages that open from them, in the document's own theme once it has loaded. The editor decides
 * whether that theme is light or dark.
 */
export const OwnTheme = observer(function OwnTheme({ document, children }: OwnThemeProps) {
  const { brightness } = useLook();
  const around = useThemes();
  const themes = document.isLoaded ? ownThemeOf(document.content) : around;
  return (
    <ThemeScope isEditor theme={themes.theme(brightness)} themes={themes}>
      {children}
    </ThemeScope>
  );
});
