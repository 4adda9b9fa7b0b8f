import { editorIcon } from '../../catalogues/icons/editorIcons';
import { asInTheme } from '../../editor_kit/color/asInTheme';
import type { Panel, PanelRow } from '../../editor_kit/Panel';
import type { Color } from '../../model/color';
import type { AppPage, PageColors } from '../../model/pages';
import type { Theme } from '../../toolkit/theme/Theme';
import { AppPagePreview } from './AppPagePreview';
import { backgroundRows, headerRows } from './headerRows';
import { OwnBlocks } from './OwnBlocks';
import { PageBlocksPage } from './PageBlocksPage';
import { actionButtonsRow, descriptionRow, floatingActionRow, themeRow, titleRow } from './sharedPageRows';

const colorRow = (
  field: Exclude<keyof PageColors, 'appBarBrightness'>,
  label: string,
  colorOf: (theme: Theme) => Color,
): PanelRow<PageColors> => ({ control: 'color', field, label, ...asInTheme(colorOf) });

const colorRows: Panel<PageColors> = [
  colorRow('backgroundColor', 'Background color', (it) => it.themeColors.scaffoldBackground),
  colorRow('appBarBackgroundColor', 'App bar color', (it) => it.components.appBar.background),
  colorRow('appBarIconColor', 'App bar icon color', (it) => it.components.appBar.icons),
  colorRow(
    'floatingActionBackgroundColor',
    'Floating action button color',
    (it) => it.components.floatingButton.background,
  ),
  colorRow(
    'floatingActionIconColor',
    'Floating action button icon color',
    (it) => it.components.floatingButton.foreground,
  ),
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
