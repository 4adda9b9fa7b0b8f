import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';

/** The colours of the scheme in force, each with the one that is printed on it. */
export const ColorSchemeColorsBox = (_: { store: ThemeSettingsStore }) => null;
