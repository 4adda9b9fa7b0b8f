// @vitest-environment happy-dom
import { spy } from 'mobx';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { control, tap } from '../../editor_kit/testScreen';
import { buildTheme } from '../../theming/buildTheme';
import { settingDefault } from '../../theming/settingDefault';
import { defaultThemeSettings, type ThemeSettingValues } from '../../theming/settings';
import { settingKey, themeInput } from '../../theming/ThemeInput';
import type { Brightness } from '../../toolkit/theme/Theme';
import { seededSchemeRow } from '../colors/SeededSchemeInfo';
import { always, isThemed } from '../kit/ThemePanel';
import { openPanel, said } from '../kit/testPanel';
import { platformRows } from '../shared_rows/platformRows';
import { themeModeRow, typographyRow } from '../shared_rows/sharedRows';
import { panelDirectory } from './panelDirectory';
import { companionSettings, settingRows, valuesOf } from './testSettings';

type Settings = Partial<ThemeSettingValues>;

const panelOf = (title: string) => panelDirectory.find((entry) => entry.title === title)!.panel;

const plain: Settings = { useSubThemes: false };
const material2: Settings = { useMaterial3: false };
const rows = panelDirectory.flatMap(({ panel }) => settingRows(panel));
const switches: Settings[] = [{}, material2, plain, { useThemingEngine: false }];

test('each row changes the theme, unless it is disabled', () => {
  /** Tells whether a condition holds, for each mode and each position of the master switches. */
  const where = (holds: (settings: ThemeSettingValues, brightness: Brightness) => boolean) =>
    (['light', 'dark'] as const).flatMap((brightness) =>
      switches.map((off) =>
        companionSettings.some((more) => holds({ ...defaultThemeSettings(), ...more, ...off }, brightness)),
      ),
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
    // These settings change the colour scheme. It keeps their changes when the engine is switched off and disables the
    // rows.
    else
      expect(
        isEnabled.map((it, place) => it && !hasEffect[place]),
        row.setting,
      ).not.toContain(true);
  }
});

test('a step of a dragged slider redraws its own row, and none of the samples', async () => {
  const store = await openPanel(panelDirectory.flatMap(({ panel }) => panel));
  const redrawn: string[] = [];
  const stop = spy((event) => event.type === 'scheduled-reaction' && redrawn.push(event.name));
  await act(async () => store.set('navBarHeight', 70));
  stop();
  // “observer” stands for the theme's scope, and for colour codes that wait until the colour is stable.
  expect(redrawn.filter((name) => name !== 'observer')).toEqual(['observerSliderRow']);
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
  // A second change counts once the first has been painted.
  await vi.waitFor(() => expect(store.cardBorderRadius).toBeNull());
});

test('while unselected items of the rail can’t be muted by choice, the switch shows that they are', async () => {
  const mute = () => control('Mute unselected items');
  const toolkit: Settings = { useToolkitDefaults: true, navRailMuteUnselected: false };
  const store = await openPanel(panelOf('NavigationRail'), toolkit);
  expect([mute().disabled, mute().checked]).toEqual([true, true]);
  await act(async () => store.set('navRailUnselectedItemSchemeColor', 'tertiary'));
  expect([mute().disabled, mute().checked]).toEqual([false, false]);
});

/** Presses a row, then the given button of the dialog that opens. Without a button it taps beside the dialog. */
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
  const panel = [...panelOf('Premade designs'), ...panelOf('Card')];
  const store = await openPanel(panel, { ...own, cardBorderRadius: 8 });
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
