import type { ReactNode } from 'react';
import { type EditedTheme, useThemeEditor } from '../../app_context/themeEditor';
import { Button } from '../../toolkit/controls/Button';
import './ThemeOverview.css';
import { ThemeSample } from './ThemeSample';

export interface ThemeOverviewProps extends EditedTheme {
  /** Further buttons that lead to another theme. */
  children?: ReactNode;
}

/** The app in the light and the dark version of the theme around it, and a button that edits this theme. */
export function ThemeOverview({ children, ...theme }: ThemeOverviewProps) {
  const openEditor = useThemeEditor(theme);
  return (
    <div className="theme-overview">
      <p>The app by day and by night</p>
      <ThemeSample brightness="light" />
      <ThemeSample brightness="dark" />
      <p>
        <Button kind="tonal" onPress={openEditor}>
          Flex Theme
        </Button>
        {children}
      </p>
    </div>
  );
}
