// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import type { ThemeSettingValues } from '../../theming/settings';
import { openPanel, said } from '../kit/testPanel';
import { panelDirectory } from './panelDirectory';
import { adaptive } from './testSettings';

type Settings = Partial<ThemeSettingValues>;

const plain: Settings = { useSubThemes: false };
const material2: Settings = { useMaterial3: false };
const tintedSlider: Settings = { sliderValueTinted: true, sliderBaseSchemeColor: 'secondary' };
const ownAppBarColor: Settings = { appBarBackgroundSchemeColor: 'tertiary' };
const secondaryToggles: Settings = { toggleButtonsSchemeColor: 'secondary' };
const unselectedSegments: Settings = { segmentedButtonUnselectedSchemeColor: 'primary' };
const tooltips = 'Tooltip, Icon, CircleAvatar and DropdownButton';
const coloredItems: Settings = { menuItemBackgroundSchemeColor: 'secondaryContainer' };

const messages = 'BottomSheet, SnackBar and MaterialBanner';

type Label = [panel: string, row: string, label: string, ...settings: Settings[]];

test.each<Label>([
  ['Card', 'Border radius', 'default 12'],
  ['Card', 'Border radius', 'default 12', material2],
  ['Card', 'Border radius', 'default 4', material2, plain, { cardBorderRadius: 8 }],
  ['Card', 'Border radius', 'global 16', { defaultRadius: 16 }],
  ['Card', 'Border radius', '8', { defaultRadius: 16, cardBorderRadius: 8 }],
  ['Card', 'Border radius', 'global 20', adaptive],
  ['Card', 'Border radius', 'global 4', adaptive, { previewPlatform: 'iOS' }],
  ['Card', 'Border radius', 'global 20', adaptive, { previewPlatform: 'iOS', mockIsWeb: true }],
  ['Material buttons', 'ElevatedButton border radius', 'default stadium'],
  ['Material buttons', 'ElevatedButton border radius', 'default 20', material2],
  ['Material buttons', 'Border width', 'global 2.0', { thinBorderWidth: 2 }],
  ['Material buttons', 'Pressed border width', 'default 2', plain],
  ['Material buttons', 'ElevatedButton secondary color', 'Color default (onPrimary)\nForeground color', material2],
  ['Material buttons', 'OutlinedButton outline color', 'Color default (outline)', plain],
  ['Material buttons', 'OutlinedButton outline color', 'Color default (onSurface opacity 0.12)', material2, plain],
  ['Segmented buttons', 'Unselected foreground color', 'Color default (secondary)', secondaryToggles],
  ['Segmented buttons', 'Unselected button foreground color', 'Color default (onSurface) (M3 spec)'],
  ['Segmented buttons', 'Unselected button foreground color', 'Color default (onPrimary)', unselectedSegments, plain],
  ['FloatingActionButton and Chip', 'Border radius', 'M3 rounded'],
  ['FloatingActionButton and Chip', 'Border radius', 'default 16', { fabUseShape: true }],
  ['FloatingActionButton and Chip', 'Border radius', 'global 20', { fabUseShape: true }, adaptive],
  ['FloatingActionButton and Chip', 'Border radius', 'circular', { fabUseShape: true, fabAlwaysCircular: true }],
  [tooltips, 'Tooltip background color', 'Color default (Tinted #111111 op95%)'],
  [tooltips, 'Tooltip background color', 'Color default (Grey700 op90%)', plain],
  [tooltips, 'Tooltip background color', 'Color default (#FCFCFC op94%)', plain, { tooltipsMatchBackground: true }],
  [tooltips, 'Tooltip opacity, try 85% to 98%', '100 %', { tooltipOpacity: 0.9 }],
  [tooltips, 'Tooltip opacity, try 85% to 98%', '90 %', { tooltipOpacity: 0.9, tooltipSchemeColor: 'primary' }],
  [tooltips, 'Wait duration before shown', '300', { tooltipWaitDuration: 300 }],
  ['NavigationBar', 'Selection indicator opacity', 'default 24%'],
  ['NavigationBar', 'Selection indicator opacity', 'default 100%', plain],
  ['NavigationBar', 'Background opacity', '100 %', { navBarOpacity: 0.5 }],
  ['NavigationBar', 'Label behavior', 'All items have labels', plain, { navBarLabelBehavior: 'alwaysHide' }],
  ['NavigationRail', 'Background color', 'Color default (surface)', { useToolkitDefaults: true }],
  ['NavigationRail', 'Elevation', '0.0', { navigationRailElevation: 0 }],
  ['NavigationRail', 'Selection indicator opacity', 'default 24%', { navRailUseIndicator: false }],
  ['NavigationRail', 'Labels when rail is collapsed', 'Items have no labels', plain],
  ['NavigationDrawer', 'Width', 'default 304', plain, { drawerWidth: 300 }],
  ['NavigationDrawer', 'Indicator width', 'computed 336.0'],
  ['NavigationDrawer', 'Indicator width', 'computed 276.0', material2, { drawerWidth: 300 }],
  ['NavigationDrawer', 'Indicator width', 'default 280', plain, material2],
  ['NavigationDrawer', 'Indicator opacity', '37%', { drawerIndicatorOpacity: 0.37 }],
  ['NavigationDrawer', 'Indicator border radius', 'global 10', { defaultRadius: 10 }],
  ['NavigationDrawer', 'Indicator border radius', 'default (stadium)', { defaultRadius: 10 }, plain],
  ['NavigationDrawer', 'Selected item color', 'Color default (onTertiary)', { drawerIndicatorSchemeColor: 'tertiary' }],
  ['AppBar and BottomAppBar', 'Light mode elevation', '2.5', { appBarElevation: 2.5, appBarElevationDark: 1 }],
  ['AppBar and BottomAppBar', 'Light mode elevation', 'default 4', material2, { useThemingEngine: false }],
  ['AppBar and BottomAppBar', 'Light AppBarStyle', 'Primary color (M2 default)', material2],
  ['Menus', 'Item foreground color', 'Color default (onPrimary)', { menuSchemeColor: 'primary' }],
  ['Menus', 'Item foreground color', 'Color default (background)', { menuSchemeColor: 'outline' }],
  ['Menus', 'Item foreground color', 'Color default (onSurface)', coloredItems],
  ['Menus', 'Highlighted item foreground color', 'Color default (onSecondaryContainer)', coloredItems],
  ['Menus', 'Highlighted item background color', 'Color default (surface with tinted overlay)'],
  ['Menus', 'Background color of container', 'Color default (background)', material2, plain],
  ['Menus', 'Opacity of containers', 'default 100%'],
  ['Menus', 'Item background color', 'Color default (primary)', { menuSchemeColor: 'primary' }],
  ['Menus', 'Item background color', 'Color default (surface)', { menuSchemeColor: 'primary' }, plain],
  ['Android system navigation bar', 'Background opacity', '50 %', { sysSysNavBarOpacity: 0.5 }],
  ['Android system navigation bar', 'Background opacity', '0 %', { sysNavBarStyle: 'transparent' }],
  ['AppBar and BottomAppBar', 'Light AppBarStyle', 'Custom background color', ownAppBarColor],
  ['AppBar and BottomAppBar', 'Light AppBarStyle', 'Surface color (M3 default)', ownAppBarColor, plain],
  ['TextField', 'Light theme background alpha', 'Default 0xFF'],
  ['TextField', 'Light theme background alpha', 'Default 0xD', material2],
  ['TextField', 'Light theme background alpha', '0xF', { inputDecoratorBackgroundAlphaLight: 15 }],
  ['TextField', 'Border radius', 'default 10', material2],
  ['TextField', 'Border radius', 'default 4', material2, plain],
  ['TextField', 'Unfocused border width', 'none', { inputDecoratorUnfocusedHasBorder: false }],
  ['TextField', 'Unfocused border width', 'default 1', { inputDecoratorUnfocusedHasBorder: false }, plain],
  ['Slider', 'Value indicator color', 'Color default (grey)', material2],
  ['Slider', 'Value indicator color', 'Color tinted primary', { sliderValueTinted: true }],
  ['Slider', 'Value indicator color', 'Color tinted secondary', tintedSlider],
  ['Slider', 'Value indicator color', 'Color default (primary)', tintedSlider, plain],
  ['Slider', 'Indicator type', 'Inverted water drop', { sliderValueIndicatorType: 'drop' }, plain],
  ['Switch, CheckBox and Radio', 'Switch ON state thumb color', 'Color default (primary)', material2],
  ['Component themes', 'Thick border width', 'default 2', material2],
  ['Component themes', 'Thick border width', 'default 1', material2, plain],
  ['Component themes', 'Border width', '2.5', { thinBorderWidth: 2.5 }],
  ['Component themes', 'Components border radius', 'M3 defaults', material2],
  ['Component themes', 'Components border radius', 'M2 default 4', material2, plain, { defaultRadius: 8 }],
  ['Component themes', 'Adaptive border radius', 'M3 defaults', adaptive, { adaptiveRadius: 'off' }],
  ['Component themes', 'Adaptive radius', 'Off (Default)', adaptive, plain],
  ['Dialogs', 'Border radius', 'global 20', { defaultRadius: 20 }],
  ['Dialogs', "Time input elements' border radius", 'default 8', { defaultRadius: 20 }],
  ['Dialogs', "Time input elements' border radius", 'default 4', material2, plain],
  ['Dialogs', 'Elevation', 'default 24', material2, plain],
  ['Dialogs', 'Background color', 'Color default (surface)', plain],
  ['Dialogs', 'Background color', 'Color default (alert&date=background) (time=surface)', { useThemingEngine: false }],
  [messages, 'Border radius', 'default 28'],
  [messages, 'Border radius', 'default 0', material2, plain],
  [messages, 'Elevation', 'default 4', material2],
  [messages, 'Background color', 'Color default (theme.canvasColor)', material2, plain],
  [messages, 'Action button text color', 'Color default (inversePrimary)', material2],
  [messages, 'Action button text color', 'Color default (secondary)', material2, plain],
  ['BottomNavigationBar', 'Elevation', '5.0', { bottomNavigationBarElevation: 5 }],
  ['BottomNavigationBar', 'Elevation', 'default 8', { bottomNavigationBarElevation: 5, useToolkitDefaults: true }],
  ['BottomNavigationBar', 'Background opacity', '100 %', { bottomNavigationBarOpacity: 0.5, useToolkitDefaults: true }],
  [
    'BottomNavigationBar',
    'Background opacity',
    '50 %',
    { bottomNavigationBarOpacity: 0.5, useToolkitDefaults: true, bottomNavBarBackgroundSchemeColor: 'tertiary' },
  ],
  ...(
    [
      ['(onSurface, blend & opacity)', {}],
      ['(black54)', { bottomNavBarMuteUnselected: false }],
      ['(onSurface with opacity)', { useToolkitDefaults: true }],
    ] as const
  ).map(
    ([color, settings]): Label => [
      'BottomNavigationBar',
      'Unselected item color',
      `Color default ${color}\nLabel and icon, but own properties in API`,
      settings,
    ],
  ),
])('%s, %s: %s', async (panel, row, label, ...settings) => {
  await openPanel(panelDirectory.find(({ title }) => title === panel)!.panel, Object.assign({}, ...settings));
  expect(said(row)).toBe(label);
});

test.each([
  ['AppBar and BottomAppBar', ['this setting']],
  ['NavigationBar', ['the last 2 settings']],
  ['Menus', ['the last 3 settings']],
  ['Seeded ColorScheme', ['the last 2 settings']],
  ['Card', []],
])('%s tells once which settings in a row an app doesn’t have', async (panel, settings) => {
  await openPanel(panelDirectory.find(({ title }) => title === panel)!.panel);
  const notes = [...document.querySelectorAll('.fine-print')].map((it) => it.textContent);
  expect(notes.filter((it) => it?.startsWith('Only seen here'))).toEqual(
    settings.map((it) => `Only seen here: your app doesn’t have ${it}.`),
  );
});
