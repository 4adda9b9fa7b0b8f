import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { Panel } from '../../../editor_kit/Panel';
import { menuItem } from '../../../model/menuItem';
import type { AppPage, PageColors } from '../../../model/pages';
import { ActionIcons } from './ActionIcons';
import { actionButtons, actionRows, newFloatingAction } from './actionButtons';
import { DesignedPage } from './DesignedPage';
import { backgroundRows, headerRows } from './headerRows';
import { PageBlocksPage } from './PageBlocksPage';

const ofTheme = { absent: 'As in the theme', unset: { to: null } } as const;

const colorRows: Panel<PageColors> = [
  { control: 'color', field: 'backgroundColor', label: 'Background color', ...ofTheme },
  { control: 'color', field: 'appBarBackgroundColor', label: 'App bar color', ...ofTheme },
  { control: 'color', field: 'appBarIconColor', label: 'App bar icon color', ...ofTheme },
  { control: 'color', field: 'floatingActionBackgroundColor', label: 'Floating action button color', ...ofTheme },
  { control: 'color', field: 'floatingActionIconColor', label: 'Floating action button icon color', ...ofTheme },
  { control: 'switch', field: 'appBarBrightness', label: 'App bar brightness dark', on: 'dark', off: 'light' },
];

const preview = (page: AppPage) => <DesignedPage page={page} showsHeader />;

/** Everything that is set for a page as a whole. */
export const pageRows: Panel<AppPage> = [
  {
    control: 'page',
    field: 'lightThemeData',
    label: 'Light Theme Colors',
    icon: editorIcon('light_mode_outlined'),
    rows: colorRows,
    preview,
    brightness: 'light',
  },
  {
    control: 'page',
    field: 'darkThemeData',
    label: 'Dark Theme Colors',
    icon: editorIcon('dark_mode_outlined'),
    rows: colorRows,
    preview,
    brightness: 'dark',
  },
  {
    control: 'page',
    label: 'Blocks',
    icon: editorIcon('dashboard_outlined'),
    open: (page, { open }) => open(<PageBlocksPage page={page} />),
  },
  {
    control: 'page',
    field: 'floatingAction',
    label: 'Floating action button',
    icon: editorIcon('add_circle_outline'),
    type: { ...menuItem, make: newFloatingAction },
    rows: actionRows,
    preview,
    add: 'Add',
    unset: { to: null, label: 'Remove' },
  },
  {
    control: 'page',
    field: 'customAppBarModel',
    label: 'App bar',
    icon: editorIcon('web_asset_outlined'),
    rows: headerRows,
    preview,
  },
  {
    control: 'list',
    field: 'actions',
    label: 'Action buttons',
    icon: editorIcon('more_horiz'),
    value: ({ actions }) => actions.length > 0 && <ActionIcons actions={actions} />,
    of: actionButtons,
    preview,
  },
  ...backgroundRows,
  { control: 'longText', field: 'title', label: 'Title', icon: editorIcon('text_snippet_outlined') },
  {
    control: 'longText',
    field: 'description',
    label: 'Description',
    icon: editorIcon('article_outlined'),
    maxLines: 8,
  },
];
