import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';

/** The scheme in force, and a menu of all others. */
export const SchemeSelectorPopupMenu = (_: { store: ThemeSettingsStore }) => null;
