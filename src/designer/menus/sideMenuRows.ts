import type { Panel } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import { menuGroups } from './menuGroups';

/** The menu that opens at the side of the shop's app. */
export const sideMenuRows: Panel<AppSettings> = [
  { control: 'group', field: 'appBarStyle', rows: [{ control: 'switch', field: 'drawer', label: 'Enable Menu' }] },
  { control: 'list', field: 'menuGroup', label: 'Menu Groups', of: menuGroups },
  {
    control: 'picture',
    field: 'menuBackgroundImage',
    label: 'Background Image',
    unset: { to: '', label: 'Delete to use logo' },
  },
];
