import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { PanelPageRow } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import { appMenuRows } from './appMenuRows';
import { appMenus } from './appMenus';
import { sideMenuGroups } from './menuGroups';
import { menuPreviewProps } from './menuPreviewProps';
import { DrawerMenuPreview } from './preview/DrawerMenuPreview';

const view = menuPreviewProps<AppSettings>(() => <DrawerMenuPreview />);

export const sideMenuRow = {
  control: 'page',
  label: 'Menu',
  icon: editorIcon('menu'),
  value: () => 'Opens at the side of the app',
  rows: [
    {
      control: 'group',
      field: 'appBarStyle',
      rows: [
        { control: 'switch', field: 'drawer', label: 'Enable Menu', help: 'While this is off, customers see no menu' },
      ],
    },
    ...appMenuRows({
      menu: appMenus.sideMenu,
      groups: sideMenuGroups,
      groupsLabel: 'Menu Groups',
      themeLabel: 'Menu Theme',
      themeNote: 'Your app has all of these colors. The phone here shows the icon color.',
      view,
    }),
  ],
  ...view,
} satisfies PanelPageRow<AppSettings>;
