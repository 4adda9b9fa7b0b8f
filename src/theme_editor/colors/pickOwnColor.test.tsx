// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { control, eventually, isThere, tap } from '../../editor_kit/testScreen';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { type DefinedRole, definedRoles } from '../../theming/colorScheme';
import { CUSTOM_SCHEME } from '../../theming/schemes';
import type { ThemeSettingValues } from '../../theming/settings';
import type { Brightness } from '../../toolkit/theme/Theme';
import { openPanel } from '../kit/testPanel';
import { InputColorsView } from './InputColorsView';
import { whyUnseen } from './whyUnseen';

const RED = 0xfff44336;

const open = (settings: Partial<ThemeSettingValues> = {}, brightness?: Brightness) =>
  openPanel([{ control: 'view', view: InputColorsView }], { schemeIndex: CUSTOM_SCHEME, ...settings }, brightness);

test.each<[string, Brightness, Partial<ThemeSettingValues>, string, keyof ThemeSettingValues]>([
  ['a colour', 'light', {}, 'primary', 'primaryLight'],
  ['a container by night', 'dark', {}, 'tertiaryContainer', 'tertiaryContainerDark'],
  ['swapped colours', 'light', { swapLightColors: true }, 'primary', 'secondaryLight'],
  ['swapped containers', 'dark', { swapDarkColors: true }, 'secondaryContainer', 'primaryContainerDark'],
  ['what is swapped by day only', 'dark', { swapLightColors: true }, 'primary', 'primaryDark'],
  ['tertiary colours stay', 'light', { swapLightColors: true }, 'tertiary', 'tertiaryLight'],
])('%s: each pick is kept at once, where it belongs', async (_what, brightness, settings, role, key) => {
  const store = await open(settings, brightness);
  const before = { ...store.theme(brightness).colors };
  const others = definedRoles.filter((other) => other !== role);
  await tap(`Change ${role}`);
  await tap('Primary');
  await tap('Red');
  expect(store[key]).toBe(RED);
  await tap('OK');
  const { colors } = store.theme(brightness);
  expect(colors[role as DefinedRole]).toBe(RED);
  for (const other of others) expect(colors[other]).toBe(before[other]);
});

test.each(['Cancel', 'Dismiss'])('"%s" brings back what was kept, not what the theme made of it', async (end) => {
  const store = await open({ useKeyColors: true });
  const shown = store.theme('light').colors.primary;
  await tap('Change primary');
  const code = `#${(shown & 0xffffff).toString(16).toUpperCase()}`;
  await eventually(() => expect(control('Color code').value).toBe(code));
  await tap('Primary');
  await tap('Red');
  await tap(end);
  expect(store.primaryLight).toBe(0xff004881);
});

test('who only looks changes nothing', async () => {
  const store = await open({ useKeyColors: true });
  for (const end of ['Cancel', 'OK']) {
    await tap('Change primary');
    await tap(end);
    expect(store.primaryLight).toBe(0xff004881);
  }
});

test('only the colours of the own scheme can be changed', async () => {
  const store = await open();
  expect(isThere('Change error')).toBe(false);
  await act(async () => store.set('schemeIndex', 3));
  expect(isThere('Change primary')).toBe(false);
});

const computed = { useToDarkMethod: true };
const seeded = { useKeyColors: true };
const KEEP = 'keep it with its switch in “Seeded ColorScheme”';
test.each<[string, Brightness, DefinedRole, Partial<ThemeSettingValues>, string[]]>([
  ['a colour that is used as it is', 'light', 'tertiary', {}, []],
  ['computed dark colours', 'dark', 'primary', computed, ['switch off “Compute dark theme”']],
  ['the light ones that they are computed from', 'light', 'primary', computed, []],
  ['fewer input colours', 'light', 'tertiary', { usedColors: 2 }, ['choose all “Used input colors”']],
  ['one of the fewer', 'light', 'secondary', { usedColors: 2 }, []],
  [
    'swapped with one of the fewer',
    'light',
    'primary',
    { usedColors: 1, swapLightColors: true },
    ['choose all “Used input colors”'],
  ],
  ['a key colour', 'light', 'primary', seeded, []],
  ['a colour that is none', 'light', 'secondary', { ...seeded, useSecondary: false }, [KEEP]],
  ['one that is kept', 'light', 'primaryContainer', { ...seeded, keepPrimaryContainer: true }, []],
  ['one that is kept by day only', 'dark', 'primaryContainer', { ...seeded, keepPrimaryContainer: true }, [KEEP]],
  ['two reasons', 'light', 'primaryContainer', { ...seeded, usedColors: 1 }, [KEEP, 'choose all “Used input colors”']],
  [
    'a dark key colour, of light ones',
    'dark',
    'primary',
    seeded,
    ['switch on “Custom dark scheme uses its own key colors”'],
  ],
  ['a dark key colour', 'dark', 'primary', { ...seeded, useDarkColorsForSeed: true }, []],
])("says why a pick can't be seen: %s", (_what, brightness, role, settings, remedies) => {
  const store = new ThemeSettingsStore();
  store.setAll({ schemeIndex: CUSTOM_SCHEME, ...settings });
  const said = whyUnseen(store, role, brightness);
  expect(said?.replace(/^.*To see yours, |\.$/g, '').split(' and ') ?? []).toEqual(remedies);
});
