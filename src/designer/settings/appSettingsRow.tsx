import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { PageRow } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import { AppSettingsPage } from './AppSettingsPage';

export const appSettingsRow: PageRow<AppSettings> = {
  control: 'page',
  label: 'Settings',
  icon: editorIcon('tune'),
  value: () => 'Features, contact, logo and more',
  open: (settings, { open }) => open(<AppSettingsPage settings={settings} />),
};
