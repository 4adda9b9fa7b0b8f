import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ThemeScope, type Themes } from '../toolkit/theme/ThemeScope';
import { useLook } from '../toolkit/theme/useLook';

export interface OwnThemeProps {
  themes: Themes;
  children: ReactNode;
}

/** Shows a page, with all that opens from it, in a theme of its own. Whether it is day or night is up to the editor. */
export const OwnTheme = observer(function OwnTheme({ themes, children }: OwnThemeProps) {
  const { brightness } = useLook();
  return (
    <ThemeScope theme={themes.theme(brightness)} themes={themes}>
      {children}
    </ThemeScope>
  );
});
