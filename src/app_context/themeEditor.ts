import { createContext, useContext, useEffect } from 'react';
import { whenIdle } from '../platform/inIdleTime';
import type { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { useViews, type Views } from '../toolkit/navigation/useViews';

interface ThemeEditor {
  load(): unknown;
  open(store: ThemeSettingsStore, views: Views): unknown;
}

/** The application hands it down, since no room above it knows the editor. */
export const ThemeEditorContext = createContext<ThemeEditor>({ load() {}, open() {} });

/** Opens the theme editor over a store. Its code comes while the way to it is in view. */
export function useThemeEditor(store: ThemeSettingsStore) {
  const views = useViews();
  const { load, open } = useContext(ThemeEditorContext);
  useEffect(() => whenIdle(load, 1000), [load]);
  return () => open(store, views);
}
