// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { control, tap } from '../../editor_kit/testScreen';
import type { AppModel } from '../../model/AppModel';
import { isEditorSetting } from '../../theme_store/editorSettings';
import { buildTheme } from '../../theming/buildTheme';
import { settingDefault } from '../../theming/settingDefault';
import { defaultThemeSettings, type ThemeSettingKey, type ThemeSettingValues } from '../../theming/settings';
import { settingKey, themeInput } from '../../theming/ThemeInput';
import type { Brightness } from '../../toolkit/theme/Theme';
import { seededSchemeRow } from '../colors/SeededSchemeInfo';
import { always, isThemed, type ThemeRow } from '../kit/ThemePanel';
import { openPanel, said } from '../kit/testPanel';
import { platformRows } from '../shared_rows/platformRows';
import { themeModeRow, typographyRow } from '../shared_rows/sharedRows';
import { panelDirectory } from './panelDirectory';

type Settings = Partial<ThemeSettingValues>;

const panelOf = (title: string) => panelDirectory.find((entry) => entry.title === title)!.panel;

const plain: Settings = { useSubThemes: false };
const material2: Settings = { useMaterial3: false };
const tintedSlider: Settings = { sliderValueTinted: true, sliderBaseSchemeColor: 'secondary' };
const ownAppBarColor: Settings = { appBarBackgroundSchemeColor: 'tertiary' };
const secondaryToggles: Settings = { toggleButtonsSchemeColor: 'secondary' };
const unselectedSegments: Settings = { segmentedButtonUnselectedSchemeColor: 'primary' };
const tooltips = 'Tooltip, Icon, CircleAvatar and DropdownButton';
const coloredItems: Settings = { menuItemBackgroundSchemeColor: 'secondaryContainer' };
const adaptive: Settings = { defaultRadius: 20, defaultRadiusAdaptive: 4, adaptiveRadius: 'apple' };

type Label = [panel: string, row: string, label: string, ...settings: Settings[]];
const messages = 'BottomSheet, SnackBar and MaterialBanner';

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
  await openPanel(panelOf(panel), Object.assign({}, ...settings));
  expect(said(row)).toBe(label);
});

type SettingRow = Extract<ThemeRow, { setting: unknown }>;
const rows = panelDirectory
  .flatMap(({ panel }) => panel.flatMap((row) => ('rows' in row ? row.rows : [row])))
  .filter((row): row is SettingRow => 'setting' in row && !isEditorSetting(row.setting as ThemeSettingKey));

function valuesOf(row: SettingRow): readonly unknown[] {
  if (row.control === 'role') return ['error', 'tertiaryContainer'];
  if (row.control === 'slider') return [row.min, row.max].map((value) => (row.isPercent ? value / 100 : value));
  if (row.control === 'switch') return [row.on ?? true, row.on === undefined ? false : row.off];
  return row.choices.map(({ value }) => value);
}

/** Some settings count only together with others. */
const company: Settings[] = [
  {},
  { schemeIndex: 0 },
  { ...adaptive, fabUseShape: true, tooltipSchemeColor: 'tertiary' },
  { ...adaptive, previewPlatform: 'iOS', navBarBackgroundSchemeColor: 'tertiary', useKeyColors: true, schemeIndex: 55 },
];
const switches: Settings[] = [{}, material2, plain, { useThemingEngine: false }];

test('each row changes the theme, unless it is at rest', () => {
  /** In which modes and with which master switches. */
  const where = (holds: (settings: ThemeSettingValues, brightness: Brightness) => boolean) =>
    (['light', 'dark'] as const).flatMap((brightness) =>
      switches.map((off) => company.some((more) => holds({ ...defaultThemeSettings(), ...more, ...off }, brightness))),
    );
  for (const row of rows) {
    const isEnabled = where((settings, brightness) => {
      const theme = themeInput(settings, brightness);
      return (row.when?.(theme) ?? true) && (row.enabled ?? isThemed)(theme);
    });
    const hasEffect = where((settings, brightness) => {
      const key = settingKey(row.setting, brightness);
      const [one, ...others] = valuesOf(row).map((value) =>
        JSON.stringify(buildTheme({ ...settings, [key]: value }, brightness, 'Lato')),
      );
      return others.some((other) => other !== one);
    });
    const isOfComponent = settingDefault(row.setting, themeInput(defaultThemeSettings(), 'light')) !== undefined;
    if (row.enabled === always) expect(hasEffect, row.setting).toContain(true);
    else if (isOfComponent) expect(isEnabled, row.setting).toEqual(hasEffect);
    // A scheme stays modified when the engine, which modified it, is switched off.
    else
      expect(
        isEnabled.map((it, place) => it && !hasEffect[place]),
        row.setting,
      ).not.toContain(true);
  }
});

test.each(switches)('all panels can be drawn with %o', async (settings) => {
  for (const brightness of ['light', 'dark'] as const) {
    await openPanel(
      panelDirectory.flatMap(({ panel }) => panel),
      settings,
      brightness,
    );
    expect(document.body.textContent).not.toMatch(/undefined|null(?! in tristate)|NaN/);
  }
});

test.each([
  [true, true, ['Chat', 'Tasks', 'Folder']],
  [true, false, ['Chat']],
  [false, true, ['Tasks', 'Folder']],
  [false, false, []],
])('a bottom bar labels what is selected: %s, and what isn’t: %s', async (selected, others, labels) => {
  const settings = { bottomNavShowSelectedLabels: selected, bottomNavShowUnselectedLabels: others };
  await openPanel(panelOf('BottomNavigationBar'), settings);
  const shown = [...document.querySelectorAll('.destination[data-labelled] .destination-label')];
  expect(shown.map(({ textContent }) => textContent)).toEqual(labels);
});

test('with the toolkit’s defaults a bottom bar marks by night what is selected in another color', async () => {
  const color = async (settings: Settings) => {
    await openPanel(panelOf('BottomNavigationBar'), settings, 'dark');
    return said('Selected item color').split('\n')[0];
  };
  expect(await color({})).toBe('Color default (primary)');
  expect(await color({ useToolkitDefaults: true })).toBe('Color default (secondary)');
});

test('a slider unsets its setting at the left end', async () => {
  const slide = (steps: number) =>
    act(async () => {
      const input = control('Border radius', '[type=range]');
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(input, `${steps}`);
      input.dispatchEvent(new Event('input', { bubbles: true }));
    });
  const store = await openPanel(panelOf('Card'), { cardBorderRadius: 8 });
  await slide(1);
  expect(store.cardBorderRadius).toBe(0);
  await slide(0);
  expect(store.cardBorderRadius).toBeNull();
});

test('while unselected items of the rail can’t be muted by choice, the switch shows that they are', async () => {
  const mute = () => control('Mute unselected items');
  const toolkit: Settings = { useToolkitDefaults: true, navRailMuteUnselected: false };
  const store = await openPanel(panelOf('NavigationRail'), toolkit);
  expect([mute().disabled, mute().checked]).toEqual([true, true]);
  await act(async () => store.set('navRailUnselectedItemSchemeColor', 'tertiary'));
  expect([mute().disabled, mute().checked]).toEqual([false, false]);
});

/** Answers the question that a row asks, or taps beside it. */
async function answer(row: string, button?: string) {
  await tap(row);
  const [dialog, ...others] = document.querySelectorAll('[role=dialog], [role=alertdialog]');
  expect(others).toHaveLength(0);
  const found = [...dialog!.querySelectorAll('button')].find(({ textContent }) => textContent === button);
  await act(async () => (found ?? document.querySelector<HTMLElement>('.scrim')!).click());
}

test('"Set to M3" asks first', async () => {
  const store = await openPanel(panelOf('NavigationBar'), { navBarHeight: 60 });
  await answer('Set to M3', 'Cancel');
  expect(store.navBarHeight).toBe(60);
  await answer('Set to M3', 'Set to M3');
  expect(store.navBarHeight).toBeNull();
  expect(said('Selection indicator color')).toBe('Color secondaryContainer');
});

test('a premade design replaces all but scheme and own colors, once the owner agrees, and can be taken back', async () => {
  const own = { schemeIndex: 55, primaryLight: 0xff123456, themeMode: 'dark' } as const;
  const model = { design: {} } as AppModel;
  const panel = [...panelOf('Premade designs'), ...panelOf('Card')];
  const store = await openPanel(panel, { ...own, cardBorderRadius: 8 }, 'light', { model });
  await answer('Fabulous 12');
  await answer('Fabulous 12', 'Cancel');
  expect(said('Border radius')).toBe('8');
  await answer('Fabulous 12', 'Use theme');
  expect(said('Border radius')).toBe('global 12');
  expect(store).toMatchObject(own);
  await tap('Undo');
  expect(said('Border radius')).toBe('8');
  expect(store.defaultRadius).toBeNull();

  await tap('Confirm premade theme usage selection');
  await tap('Fabulous 12');
  expect(said('Border radius')).toBe('global 12');
  // Another shop's theme came into the store.
  model.design = {} as AppModel['design'];
  await tap('Undo');
  expect(said('Border radius')).toBe('global 12');
});

test('a tap on a row of three values goes on to the next, and on the theme mode to the other one', async () => {
  const store = await openPanel([...platformRows, typographyRow, themeModeRow], {});
  const steps = async (row: string, read: () => unknown) => {
    const seen = [];
    for (let step = 0; step < 3; step++) {
      await tap(row);
      seen.push(read());
    }
    return seen;
  };
  expect(await steps('Mock web', () => store.mockIsWeb)).toEqual([false, true, null]);
  expect(await steps('Typography and default TextTheme', () => store.useTextTheme)).toEqual([false, null, true]);
  expect(said('Theme mode')).toBe('Theme system');
  await tap('Theme mode');
  expect(said('Theme mode')).toBe('Theme dark');
});

test('the typography is named also while nothing can be chosen', async () => {
  await openPanel([typographyRow], { ...plain, useTextTheme: false });
  expect(said('Typography and default TextTheme')).toBe('OFF: Use M2 typography 2018 and text styles');
  expect(control('Default (null)').getAttribute('aria-pressed')).toBe('true');
});

test.each<[keys: Settings, title: string, said: string, hinted: boolean]>([
  [{}, 'Defined scheme', 'OFF', false],
  [{ useSecondary: true, useTertiary: true }, 'Defined scheme', 'OFF', false],
  [{ useKeyColors: true }, 'Seeded scheme', 'with that color as its seed', true],
  [{ useKeyColors: true, useSecondary: true }, 'Seeded scheme', 'Primary and Secondary colors as seed keys', true],
  [{ useKeyColors: true, useTertiary: true }, 'Seeded scheme', 'Primary and Tertiary colors as seed keys', true],
  [{ useKeyColors: true, useSecondary: true, useTertiary: true }, 'Seeded scheme', 'Primary, Secondary and Ter', true],
])('with %o it is said what seeds the scheme', async (keys, title, said, hinted) => {
  await openPanel([seededSchemeRow], keys);
  await tap('Explanation');
  const text = document.body.textContent;
  expect(text).toContain(title);
  expect(text).toContain(said);
  expect(text!.includes('You can adjust the seed generated colors further')).toBe(hinted);
});

test.each([
  ['error', 'dark', '#000000cc'],
  ['error', 'light', '#ffffffcc'],
  ['primaryContainer', 'light', '#000000cc'],
] as const)('the swatch of %s is printed on in the %s mode as components are', async (role, brightness, ink) => {
  const own: Settings = { schemeIndex: 55, popupMenuSchemeColor: role };
  await openPanel(panelOf('Menus').slice(0, 4), own, brightness);
  expect(document.querySelector<HTMLElement>('.popup-color-swatch')!.style.getPropertyValue('--ink')).toBe(ink);
});
