import type { ListKind } from '../../editor_kit/lists/ListKind';
import type { Panel } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import type { MenuGroup } from '../../model/menuItem';
import type { AppMenu } from './appMenus';
import type { keptInView } from './keptInView';
import { menuThemeRows } from './menuThemeRows';
import { socialLinkRows } from './socialLinkRows';

export interface AppMenuForm {
  /** Under which names the settings hold it. */
  menu: AppMenu;
  groups: ListKind<MenuGroup>;
  groupsLabel: string;
  themeLabel: string;
  /** Which of its colours the phone shows. */
  themeNote: string;
  view: ReturnType<typeof keptInView<AppSettings>>;
}

/** What one of the app's own menus consists of. The account page is one of them. */
export const appMenuRows = ({
  menu,
  groups,
  groupsLabel,
  themeLabel,
  themeNote,
  view,
}: AppMenuForm): Panel<AppSettings> => [
  { control: 'list', field: menu.groups, label: groupsLabel, of: groups, ...view },
  {
    control: 'page',
    field: menu.theme,
    label: themeLabel,
    rows: menuThemeRows(themeNote),
    ...view,
    brightness: 'light',
  },
  {
    control: 'page',
    label: 'Social Link',
    title: 'Social Links',
    rows: [
      { control: 'switch', field: menu.hasSocialLinks, label: 'Enable Social Links' },
      { control: 'group', field: 'socialLink', rows: socialLinkRows },
    ],
    ...view,
    subject: ({ socialLink }) => socialLink,
  },
  {
    control: 'picture',
    field: menu.backgroundImage,
    label: 'Background Image',
    unset: { to: '', label: 'Delete to use logo' },
  },
];
