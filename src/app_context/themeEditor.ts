import { createContext, useContext, useEffect } from 'react';
import type { SavedDocument } from '../model/documents/SavedDocument';
import { whenIdle } from '../platform/inIdleTime';
import type { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { useViews, type Views } from '../toolkit/navigation/useViews';

export interface EditedTheme {
  store: ThemeSettingsStore;
  /** Saved with the theme. There is none while no shop is connected. */
  document?: SavedDocument<object>;
}

interface ThemeEditor {
  load(): unknown;
  open(theme: EditedTheme, views: Views): unknown;
}

/** The application hands it down, since no room above it knows the editor. */
export const ThemeEditorContext = createContext<ThemeEditor>({ load() {}, open() {} });

/** Opens the theme editor. Its code comes while the way to it is in view. */
export function useThemeEditor(theme: EditedTheme) {
  const views = useViews();
  const { load, open } = useContext(ThemeEditorContext);
  useEffect(() => whenIdle(load, 1000), [load]);
  return () => open(theme, views);
}
