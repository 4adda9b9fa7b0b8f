import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';

/** The palettes that a seeded scheme takes its colours from. */
export const TonalPalettesView = (_: { store: ThemeSettingsStore }) => null;
