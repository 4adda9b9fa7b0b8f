import type { ListKind } from '../../editor_kit/lists/ListKind';
import type { Panel } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import type { MenuGroup } from '../../model/menuItem';
import type { AppMenu } from './appMenus';
import type { menuPreviewProps } from './menuPreviewProps';
import { menuThemeRows } from './menuThemeRows';
import { socialLinkRows } from './socialLinkRows';

export interface AppMenuForm {
  /** Names of the settings that belong to the menu. */
  menu: AppMenu;
  groups: ListKind<MenuGroup>;
  groupsLabel: string;
  themeLabel: string;
  /** Tells the owner which of the menu's colours the preview shows. */
  themeNote: string;
  view: ReturnType<typeof menuPreviewProps<AppSettings>>;
}

/** The rows with which an owner edits the side menu or the account page. */
export const appMenuRows = ({
  menu,
  groups,
  groupsLabel,
  themeLabel,
  themeNote,
  view,
}: AppMenuForm): Panel<AppSettings> => [
  { control: 'list', field: menu.groups, label: groupsLabel, kind: groups, ...view },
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
