import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';

/** The colours that a scheme begins with. Those of the owner's own scheme can be picked anew. */
export const InputColorsView = (_: { store: ThemeSettingsStore }) => null;
