import { editorIcon } from '../../catalogues/icons/editorIcons';
import { asInTheme } from '../../editor_kit/color/asInTheme';
import type { Panel } from '../../editor_kit/Panel';
import type { AppPage, PageColors } from '../../model/pages';
import { AppPagePreview } from './AppPagePreview';
import { backgroundRows, headerRows } from './headerRows';
import { OwnBlocks } from './OwnBlocks';
import { PageBlocksPage } from './PageBlocksPage';
import { actionButtonsRow, descriptionRow, floatingActionRow, themeRow, titleRow } from './sharedPageRows';

const colorRows: Panel<PageColors> = [
  {
    control: 'color',
    field: 'backgroundColor',
    label: 'Background color',
    ...asInTheme((it) => it.themeColors.scaffoldBackground),
  },
  {
    control: 'color',
    field: 'appBarBackgroundColor',
    label: 'App bar color',
    ...asInTheme((it) => it.components.appBar.background),
  },
  {
    control: 'color',
    field: 'appBarIconColor',
    label: 'App bar icon color',
    ...asInTheme((it) => it.components.appBar.icons),
  },
  {
    control: 'color',
    field: 'floatingActionBackgroundColor',
    label: 'Floating action button color',
    ...asInTheme((it) => it.components.floatingButton.background),
  },
  {
    control: 'color',
    field: 'floatingActionIconColor',
    label: 'Floating action button icon color',
    ...asInTheme((it) => it.components.floatingButton.foreground),
  },
  {
    control: 'switch',
    field: 'appBarBrightness',
    label: 'App bar brightness dark',
    help: 'Your app has this. The phone here doesn’t show it',
    on: 'dark',
    off: 'light',
  },
];

const preview = (page: AppPage) => (
  <OwnBlocks blocks={page.blocks}>
    <AppPagePreview page={page} showsHeader />
  </OwnBlocks>
);

export const appPageRows: Panel<AppPage> = [
  titleRow,
  themeRow,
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
  { ...floatingActionRow, preview },
  {
    control: 'page',
    field: 'customAppBarModel',
    label: 'App bar',
    icon: editorIcon('web_asset_outlined'),
    rows: headerRows,
    preview,
  },
  { ...actionButtonsRow, preview },
  ...backgroundRows,
  descriptionRow,
];
