import { useApp } from '../../app_context/useApp';

/**
 * Where the device keeps how the theme editor is arranged, and whether it is by day or by night. That isn't a part of the
 * theme, which may be a page's own.
 */
export const useEditorSettings = () => useApp().themeStore;
