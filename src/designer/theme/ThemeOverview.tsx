import type { ReactNode } from 'react';
import { useThemeEditor } from '../../app_context/themeEditor';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { Button } from '../../toolkit/controls/Button';
import './ThemeOverview.css';
import { ThemeSample } from './ThemeSample';

export interface ThemeOverviewProps {
  store: ThemeSettingsStore;
  /** Further ways to another theme. */
  children?: ReactNode;
}

/** An app by day and by night in the theme around it, and the way to change that theme in its store. */
export function ThemeOverview({ store, children }: ThemeOverviewProps) {
  const openEditor = useThemeEditor(store);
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
