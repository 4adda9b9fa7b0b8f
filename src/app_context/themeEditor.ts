import { createContext } from 'react';
import type { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import type { Views } from '../toolkit/navigation/useViews';

/** Opens the theme editor over a store. The application hands it down, since no room above it knows the editor. */
export const ThemeEditorContext = createContext<(store: ThemeSettingsStore, views: Views) => unknown>(() => {});
