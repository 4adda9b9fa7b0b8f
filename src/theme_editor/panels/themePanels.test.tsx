// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { control, show, tap } from '../../editor_kit/testScreen';
import { isEditorSetting } from '../../theme_store/editorSettings';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { buildTheme } from '../../theming/buildTheme';
import { defaultThemeSettings, type ThemeSettingKey, type ThemeSettingValues } from '../../theming/settings';
import { settingKey, themeInput } from '../../theming/ThemeInput';
import type { Brightness } from '../../toolkit/theme/Theme';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import { always, isThemed, type ThemePanel, type ThemeRow } from '../kit/ThemePanel';
import { ThemeRows } from '../kit/ThemeRows';
import { panelDirectory } from './panelDirectory';

type Settings = Partial<ThemeSettingValues>;

async function open(panel: ThemePanel, settings: Settings, brightness: Brightness = 'light') {
  const store = new ThemeSettingsStore();
  store.setAll(settings);
  await show(
    <ThemeScope theme={store.theme(brightness)}>
      <ThemeRows panel={panel} store={store} />
    </ThemeScope>,
  );
  return store;
}
const panelOf = (title: string) => panelDirectory.find((entry) => entry.title === title)!.panel;

/** What a row says besides its title. */
function said(label: string) {
  const title = [...document.querySelectorAll('.list-tile-title > span')].find((it) => it.textContent === label);
  const tile = title!.closest('.list-tile')!;
  return (tile.querySelector('strong') ?? tile.querySelector('.list-tile-subtitle'))!.textContent;
}

const plain: Settings = { useSubThemes: false };
const material2: Settings = { useMaterial3: false };
const ownAppBarColor: Settings = { appBarBackgroundSchemeColor: 'tertiary' };
const adaptive: Settings = { defaultRadius: 20, defaultRadiusAdaptive: 4, adaptiveRadius: 'apple' };

test.each<[panel: string, row: string, label: string, ...settings: Settings[]]>([
  ['Card', 'Border radius', 'default 12'],
  ['Card', 'Border radius', 'default 12', material2],
  ['Card', 'Border radius', 'default 4', material2, plain, { cardBorderRadius: 8 }],
  ['Card', 'Border radius', 'global 16', { defaultRadius: 16 }],
  ['Card', 'Border radius', '8', { defaultRadius: 16, cardBorderRadius: 8 }],
  ['Card', 'Border radius', 'global 20', adaptive],
  ['Card', 'Border radius', 'global 4', adaptive, { previewPlatform: 'iOS' }],
  ['Material buttons', 'ElevatedButton border radius', 'default stadium'],
  ['Material buttons', 'ElevatedButton border radius', 'default 20', material2],
  ['Material buttons', 'Border width', 'global 2.0', { thinBorderWidth: 2 }],
  ['Material buttons', 'Pressed border width', 'default 2', plain],
  ['Material buttons', 'ElevatedButton secondary color', 'Color default (onPrimary)\nForeground color', material2],
  ['Material buttons', 'OutlinedButton outline color', 'Color default (outline)', plain],
  ['NavigationBar', 'Selection indicator opacity', 'default 24%'],
  ['NavigationBar', 'Selection indicator opacity', 'default 100%', plain],
  ['NavigationBar', 'Background opacity', '100 %', { navBarOpacity: 0.5 }],
  ['NavigationBar', 'Label behavior', 'All items have labels', plain, { navBarLabelBehavior: 'alwaysHide' }],
  ['AppBar and BottomAppBar', 'Light mode elevation', '2.5', { appBarElevation: 2.5, appBarElevationDark: 1 }],
  ['AppBar and BottomAppBar', 'Light mode elevation', 'default 4', material2, { useThemingEngine: false }],
  ['AppBar and BottomAppBar', 'Light AppBarStyle', 'Primary color (M2 default)', material2],
  ['Menus', 'Item foreground color', 'Color default (onPrimary)', { menuSchemeColor: 'primary' }],
  ['Menus', 'Highlighted item background color', 'Color default (surface with tinted overlay)'],
  ['Menus', 'Item background color', 'Color default (primary)', { menuSchemeColor: 'primary' }],
  ['Menus', 'Item background color', 'Color default (surface)', { menuSchemeColor: 'primary' }, plain],
  ['AppBar and BottomAppBar', 'Light AppBarStyle', 'Custom background color', ownAppBarColor],
  ['AppBar and BottomAppBar', 'Light AppBarStyle', 'Surface color (M3 default)', ownAppBarColor, plain],
  ['Component themes', 'Thick border width', 'default 2', material2],
])('%s, %s: %s', async (panel, row, label, ...settings) => {
  await open(panelOf(panel), Object.assign({}, ...settings));
  expect(said(row)).toBe(label);
});

type SettingRow = Extract<ThemeRow, { setting: unknown }>;
const rows = panelDirectory
  .flatMap(({ panel }) => panel.flatMap((row) => (row.control === 'group' ? row.rows : [row])))
  .filter((row): row is SettingRow => 'setting' in row && !isEditorSetting(row.setting as ThemeSettingKey));

function valuesOf(row: SettingRow): readonly unknown[] {
  if (row.control === 'role') return ['error', 'tertiaryContainer'];
  if (row.control === 'slider') return [row.min, row.max].map((value) => (row.isPercent ? value / 100 : value));
  if (row.control === 'switch') return [row.on ?? true, row.on === undefined ? false : row.off];
  return row.choices.map(({ value }) => value);
}

/** Some settings count only together with others. */
const company: Settings = {
  ...adaptive,
  previewPlatform: 'iOS',
  navBarBackgroundSchemeColor: 'tertiary',
  useKeyColors: true,
};
const switches: Settings[] = [{}, material2, plain, { useThemingEngine: false }];

test('each row changes the theme, unless it is at rest', () => {
  /** In which modes and with which master switches. */
  const where = (holds: (settings: ThemeSettingValues, brightness: Brightness) => boolean) =>
    (['light', 'dark'] as const).flatMap((brightness) =>
      switches.map((off) =>
        [{}, company].some((more) => holds({ ...defaultThemeSettings(), ...more, ...off }, brightness)),
      ),
    );
  for (const row of rows) {
    const isEnabled = where((settings, brightness) => (row.enabled ?? isThemed)(themeInput(settings, brightness)));
    const hasEffect = where((settings, brightness) => {
      const key = settingKey(row.setting, brightness);
      const [one, ...others] = valuesOf(row).map((value) =>
        JSON.stringify(buildTheme({ ...settings, [key]: value }, brightness)),
      );
      return others.some((other) => other !== one);
    });
    if (row.enabled === always) expect(hasEffect, row.setting).toContain(true);
    else expect(isEnabled, row.setting).toEqual(hasEffect);
  }
});

test.each(switches)('all panels can be drawn with %o', async (settings) => {
  for (const brightness of ['light', 'dark'] as const) {
    await open(
      panelDirectory.flatMap(({ panel }) => panel),
      settings,
      brightness,
    );
    expect(document.body.textContent).not.toMatch(/undefined|null|NaN/);
  }
});

test('a slider unsets its setting at the left end', async () => {
  const slide = (steps: number) =>
    act(async () => {
      const input = control('Border radius', '[type=range]');
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(input, `${steps}`);
      input.dispatchEvent(new Event('input', { bubbles: true }));
    });
  const store = await open(panelOf('Card'), { cardBorderRadius: 8 });
  await slide(1);
  expect(store.cardBorderRadius).toBe(0);
  await slide(0);
  expect(store.cardBorderRadius).toBeNull();
});

test('"Set to M3" asks first', async () => {
  const store = await open(panelOf('NavigationBar'), { navBarHeight: 60 });
  const answer = async (button: string) => {
    await tap('Set to M3');
    const dialogs = document.querySelectorAll('[role=dialog], [role=alertdialog]');
    expect(dialogs).toHaveLength(1);
    const found = [...dialogs[0]!.querySelectorAll('button')].find(({ textContent }) => textContent === button);
    await act(async () => found!.click());
  };
  await answer('Cancel');
  expect(store.navBarHeight).toBe(60);
  await answer('Set to M3');
  expect(store.navBarHeight).toBeNull();
  expect(said('Selection indicator color')).toBe('Color secondaryContainer');
});
