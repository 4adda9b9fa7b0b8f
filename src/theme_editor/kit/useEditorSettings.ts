import { useApp } from '../../app_context/useApp';

/**
 * The store of the theme editor's own settings, such as its layout and dark mode. They are the same whichever theme is
 * edited.
 */
export const useEditorSettings = () => useApp().themeStore;
