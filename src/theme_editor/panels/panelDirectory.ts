import type { EditorIconName } from '../../catalogues/icons/editorIcons';
import { effectiveColorsPanel } from '../colors/effectiveColorsPanel';
import { seededSchemePanel } from '../colors/seededSchemePanel';
import { surfaceBlendsPanel } from '../colors/surfaceBlendsPanel';
import { themeColorsPanel } from '../colors/themeColorsPanel';
import type { ThemePanel } from '../kit/ThemePanel';
import { appBarPanel } from './appBarPanel';
import { bottomNavigationBarPanel } from './bottomNavigationBarPanel';
import { buttonsPanel } from './buttonsPanel';
import { cardPanel } from './cardPanel';
import { componentThemesPanel } from './componentThemesPanel';
import { dialogsPanel } from './dialogsPanel';
import { fabAndChipPanel } from './fabAndChipPanel';
import { introductionPanel } from './introductionPanel';
import { listTilePanel } from './listTilePanel';
import { materialPanel } from './materialPanel';
import { menusPanel } from './menusPanel';
import { messagesPanel } from './messagesPanel';
import { navigationBarPanel } from './navigationBarPanel';
import { navigationDrawerPanel } from './navigationDrawerPanel';
import { navigationRailPanel } from './navigationRailPanel';
import { pageExamplesPanel } from './pageExamplesPanel';
import { premadeDesignsPanel } from './premadeDesignsPanel';
import { primaryTextThemePanel } from './primaryTextThemePanel';
import { segmentedButtonsPanel } from './segmentedButtonsPanel';
import { sliderPanel } from './sliderPanel';
import { systemNavigationBarPanel } from './systemNavigationBarPanel';
import { tabBarPanel } from './tabBarPanel';
import { textFieldPanel } from './textFieldPanel';
import { textThemePanel } from './textThemePanel';
import { themeSimulatorPanel } from './themeSimulatorPanel';
import { togglesPanel } from './togglesPanel';
import { tooltipIconPanel } from './tooltipIconPanel';
import { widgetShowcasePanel } from './widgetShowcasePanel';

export interface PanelDirectoryEntry {
  title: string;
  /** The title on the narrow buttons of a selector, in at most two lines. By default it is `title`, a word a line. */
  shortTitle?: string;
  icon: EditorIconName;
  isUpsideDown?: boolean;
  panel: ThemePanel;
}

/** All panels of the theme editor. Devices remember a panel by its index, so the order must not change. */
export const panelDirectory: readonly PanelDirectoryEntry[] = [
  { title: 'Introduction', icon: 'info_outlined', panel: introductionPanel },
  { title: 'Premade designs', icon: 'design_services_outlined', panel: premadeDesignsPanel },
  { title: 'Theme simulator', icon: 'phone_iphone', panel: themeSimulatorPanel },
  { title: 'Component themes', icon: 'widgets_outlined', panel: componentThemesPanel },
  { title: 'Theme colors', icon: 'palette_outlined', panel: themeColorsPanel },
  { title: 'Seeded ColorScheme', icon: 'colorize_outlined', panel: seededSchemePanel },
  { title: 'Surface blends', icon: 'invert_colors_outlined', panel: surfaceBlendsPanel },
  { title: 'Effective colors', icon: 'gradient_outlined', panel: effectiveColorsPanel },
  { title: 'TextField', icon: 'pin_outlined', panel: textFieldPanel },
  { title: 'AppBar and BottomAppBar', shortTitle: 'AppBar', icon: 'web_asset_outlined', panel: appBarPanel },
  { title: 'TabBar', icon: 'tab_outlined', panel: tabBarPanel },
  {
    title: 'BottomNavigationBar',
    shortTitle: 'Bottom\nNavigationBar',
    icon: 'video_label',
    panel: bottomNavigationBarPanel,
  },
  { title: 'NavigationBar', shortTitle: 'Navigation\nBar', icon: 'call_to_action', panel: navigationBarPanel },
  {
    title: 'NavigationRail',
    shortTitle: 'Navigation\nRail',
    icon: 'view_sidebar_rounded',
    isUpsideDown: true,
    panel: navigationRailPanel,
  },
  {
    title: 'NavigationDrawer',
    shortTitle: 'Navigation\nDrawer',
    icon: 'featured_video_outlined',
    panel: navigationDrawerPanel,
  },
  { title: 'Material buttons', icon: 'crop_16_9_outlined', panel: buttonsPanel },
  { title: 'Segmented buttons', icon: 'view_week_outlined', panel: segmentedButtonsPanel },
  { title: 'FloatingActionButton and Chip', shortTitle: 'FAB and\nChip', icon: 'add_circle', panel: fabAndChipPanel },
  { title: 'Menus', icon: 'arrow_drop_down_circle_outlined', panel: menusPanel },
  {
    title: 'Tooltip, Icon, CircleAvatar and DropdownButton',
    shortTitle: 'Tooltip, Icon\nAvatar, Drop',
    icon: 'live_help_outlined',
    panel: tooltipIconPanel,
  },
  {
    title: 'Switch, CheckBox and Radio',
    shortTitle: 'Switch\nCheck Radio',
    icon: 'toggle_on_outlined',
    panel: togglesPanel,
  },
  { title: 'Slider', icon: 'tune', panel: sliderPanel },
  { title: 'ListTile', icon: 'dns_outlined', panel: listTilePanel },
  { title: 'Dialogs', icon: 'branding_watermark_outlined', panel: dialogsPanel },
  {
    title: 'BottomSheet, SnackBar and MaterialBanner',
    shortTitle: 'BottomSheet\nSnack Banner',
    icon: 'call_to_action_outlined',
    panel: messagesPanel,
  },
  { title: 'Card', icon: 'picture_in_picture_alt_outlined', panel: cardPanel },
  { title: 'TextTheme', shortTitle: 'Text\nTheme', icon: 'font_download_outlined', panel: textThemePanel },
  { title: 'PrimaryTextTheme', shortTitle: 'Primary\nTextTheme', icon: 'font_download', panel: primaryTextThemePanel },
  { title: 'Widget showcase', icon: 'widgets', panel: widgetShowcasePanel },
  { title: 'Page examples', icon: 'article_outlined', panel: pageExamplesPanel },
  { title: 'Material', icon: 'square', panel: materialPanel },
  {
    title: 'Android system navigation bar',
    shortTitle: 'Android\nSystem Nav',
    icon: 'android_outlined',
    panel: systemNavigationBarPanel,
  },
];
