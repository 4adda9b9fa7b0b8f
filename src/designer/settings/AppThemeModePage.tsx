import { useApp } from '../../app_context/useApp';
import { PanelPage } from '../../editor_kit/PanelPage';
import { themeModeRows } from './themeModeRows';

/** Lets the owner choose whether the editor itself, and with it the preview, is light or dark. */
export const AppThemeModePage = () => (
  <PanelPage title="Theme Mode" panel={themeModeRows} record={useApp().themeStore} />
);
