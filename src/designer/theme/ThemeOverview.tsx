import { useContext } from 'react';
import { ThemeEditorContext } from '../../app_context/themeEditor';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import './ThemeOverview.css';
import { ThemeSample } from './ThemeSample';

/** An app by day and by night in the theme around it, and the way to change that theme in its store. */
export function ThemeOverview({ store }: { store: ThemeSettingsStore }) {
  const views = useViews();
  const openEditor = useContext(ThemeEditorContext);
  return (
    <div className="theme-overview">
      <p>The app by day and by night</p>
      <ThemeSample brightness="light" />
      <ThemeSample brightness="dark" />
      <p>
        <Button kind="tonal" onPress={() => openEditor(store, views)}>
          Flex Theme
        </Button>
      </p>
    </div>
  );
}
