import { createContext, useContext, useEffect } from 'react';
import type { SavedDocument } from '../model/documents/SavedDocument';
import { whenIdle } from '../platform/inIdleTime';
import type { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { useViews, type Views } from '../toolkit/navigation/useViews';

export interface EditedTheme {
  store: ThemeSettingsStore;
  /** The document that is saved with the theme; missing while no shop is connected. */
  document?: SavedDocument<object>;
}

interface ThemeEditor {
  load(): unknown;
  open(theme: EditedTheme, views: Views): unknown;
}

/** Gives access to the theme editor in rooms that may not import it. `app/` provides the value. */
export const ThemeEditorContext = createContext<ThemeEditor>({ load() {}, open() {} });

/**
 * Returns a function that opens the theme editor. The editor's code is loaded in advance, while the browser is idle.
 */
export function useThemeEditor(theme: EditedTheme) {
  const views = useViews();
  const { load, open } = useContext(ThemeEditorContext);
  useEffect(() => whenIdle(load, 1000), [load]);
  return () => open(theme, views);
}
