import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';

/** What the blends make of the surfaces. */
export const SurfaceColorsView = (_: { store: ThemeSettingsStore }) => null;
