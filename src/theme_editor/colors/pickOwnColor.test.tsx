// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { control, eventually, isThere, tap, type } from '../../editor_kit/testScreen';
import { jsonText } from '../../model/json';
import { designTheme } from '../../model/theme/designTheme';
import { applyShopTheme, editedTheme } from '../../theme_store/editedTheme';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { type DefinedRole, definedRoles } from '../../theming/colorScheme';
import { CUSTOM_SCHEME } from '../../theming/schemes';
import type { ThemeSettingValues } from '../../theming/settings';
import { hueChromaTone } from '../../theming/tones';
import { contrastOf } from '../../toolkit/theme/color';
import type { Brightness } from '../../toolkit/theme/Theme';
import { openPanel } from '../kit/testPanel';
import { explainHiddenColor } from './explainHiddenColor';
import { followPrimary } from './followPrimary';
import { InputColorsView } from './InputColorsView';

// The simulated browser throws when an animation is cancelled.
HTMLElement.prototype.animate = vi.fn();

const RED = 0xfff44336;

const open = (settings: Partial<ThemeSettingValues> = {}, brightness?: Brightness) =>
  openPanel([{ control: 'view', view: InputColorsView }], { schemeIndex: CUSTOM_SCHEME, ...settings }, brightness);

test.each<[string, Brightness, Partial<ThemeSettingValues>, string, keyof ThemeSettingValues]>([
  ['a colour', 'light', {}, 'secondary', 'secondaryLight'],
  ['a container by night', 'dark', {}, 'tertiaryContainer', 'tertiaryContainerDark'],
  ['swapped colours', 'light', { swapLightColors: true }, 'secondary', 'primaryLight'],
  ['swapped containers', 'dark', { swapDarkColors: true }, 'secondaryContainer', 'primaryContainerDark'],
  ['what is swapped by day only', 'dark', { swapLightColors: true }, 'secondary', 'secondaryDark'],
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

test('of a given scheme only the primary colour can be changed, of none the error colours', async () => {
  const store = await open();
  expect(isThere('Change error')).toBe(false);
  await act(async () => store.set('schemeIndex', 3));
  expect(isThere('Change primary')).toBe(true);
  expect(isThere('Change secondary')).toBe(false);
});

test.each<[string, Brightness, DefinedRole, Partial<ThemeSettingValues>, string[]]>([
  ['a colour that is used as it is', 'light', 'tertiary', {}, []],
  ['computed dark colours', 'dark', 'secondary', { useToDarkMethod: true }, ['switch off “Compute dark theme”']],
  ['the light ones that they are computed from', 'light', 'primary', { useToDarkMethod: true }, []],
  ['fewer input colours', 'light', 'tertiary', { usedColors: 2 }, ['choose all “Used input colors”']],
  ['one of the fewer', 'light', 'secondary', { usedColors: 2 }, []],
  [
    'swapped with one of the fewer',
    'light',
    'primary',
    { usedColors: 1, swapLightColors: true },
    ['choose all “Used input colors”'],
  ],
])("says why a pick can't be seen: %s", (_what, brightness, role, settings, remedies) => {
  const store = new ThemeSettingsStore();
  store.setAll({ schemeIndex: CUSTOM_SCHEME, ...settings });
  const said = explainHiddenColor(store, role, brightness, {});
  expect(said?.replace(/^.*To see yours, |\.$/g, '').split(' and ') ?? []).toEqual(remedies);
});

test.each<[string, Brightness, DefinedRole, Partial<ThemeSettingValues>, keyof ThemeSettingValues, boolean]>([
  ['a key colour', 'light', 'primary', {}, 'keepPrimary', false],
  ['a colour that is none', 'light', 'secondary', {}, 'keepSecondary', true],
  ['a dark one, made from light key colours', 'dark', 'tertiary', {}, 'keepDarkTertiary', true],
  ['a dark key colour', 'dark', 'primary', { useDarkColorsForSeed: true }, 'keepDarkPrimary', false],
])(
  'in a seeded scheme a pick is kept where it would not be seen: %s',
  async (_what, side, role, settings, keep, kept) => {
    const store = await open({ useKeyColors: true, ...settings }, side);
    await tap(`Change ${role}`);
    await tap('Primary');
    await tap('Red');
    expect(store[keep]).toBe(kept);
    if (kept) expect(store.theme(side).colors[role]).toBe(RED);
    await tap('Cancel');
    expect(store[keep]).toBe(false);
  },
);

// This green is dark enough for text in the light theme, but too dark for text in the dark theme.
const GREEN = 0xff1b7f4b;
const hueOf = (color: number) => hueChromaTone(color).hue;

async function pickPrimary(code: string) {
  await tap('Change primary');
  await type('Color code', code);
}
const pickGreen = () => pickPrimary('#1B7F4B');

test.each<[string, Brightness, Partial<ThemeSettingValues>]>([
  ['of a given scheme', 'light', { schemeIndex: 3 }],
  ['of a seeded one', 'light', { schemeIndex: 3, useKeyColors: true, useSecondary: true }],
  ['of a given scheme by night', 'dark', { schemeIndex: 3 }],
  ['of computed dark colours', 'dark', { schemeIndex: 3, useToDarkMethod: true }],
  ['of the own scheme that nobody has touched', 'light', {}],
])('the primary colour %s begins a scheme in which all others go with it', async (_what, brightness, settings) => {
  const store = await open({ primaryDark: 0xff9fc9ff, ...settings }, brightness);
  const before = { ...store.theme(brightness).colors };
  await pickGreen();
  await tap('Cancel');
  expect(store.theme(brightness).colors).toEqual(before);
  await pickGreen();
  await tap('OK');
  expect(store.schemeIndex).toBe(CUSTOM_SCHEME);
  const [light, dark] = [store.theme('light').colors, store.theme('dark').colors];
  expect(light.primary).toBe(GREEN);
  for (const { primary, primaryContainer, secondary, surface } of [light, dark]) {
    for (const color of [primary, primaryContainer, secondary]) expect(hueOf(color)).toBeCloseTo(hueOf(GREEN), -1);
    expect(contrastOf(primary, surface)).toBeGreaterThan(4.5);
  }
  if (settings.schemeIndex === undefined) return;
  await tap('Undo');
  expect(store.theme(brightness).colors).toEqual(before);
});

test('colours that the owner has chosen stay when the primary one changes', async () => {
  const store = await open();
  await pickGreen();
  await tap('OK');
  await tap('Change secondary');
  await tap('Primary');
  await tap('Red');
  await tap('OK');
  const { primaryContainerLight, primaryDark } = store;
  await pickPrimary('#0D47A1');
  await tap('OK');
  expect(store.secondaryLight).toBe(RED);
  expect(store.primaryContainerLight).not.toBe(primaryContainerLight);
  expect(store.primaryDark).not.toBe(primaryDark);
});

test.each(['#0D47A1', '#90CAF9'])('who picks again by night changes the day, too: %s', async (code) => {
  const store = await open({ schemeIndex: 3 }, 'dark');
  await pickGreen();
  await tap('OK');
  for (const next of [code, '#0D47A1']) {
    await pickPrimary(next);
    await tap('OK');
    for (const side of ['light', 'dark'] as const) expect(hueOf(store.theme(side).colors.primary)).toBeGreaterThan(200);
  }
});

/** Another device's store after it has loaded the theme that was saved here. */
function onAnotherDevice(here: ThemeSettingsStore): ThemeSettingsStore {
  const there = new ThemeSettingsStore();
  const saved = JSON.parse(jsonText(designTheme.write(designTheme.make(editedTheme(here)))));
  applyShopTheme(there, designTheme.read(saved));
  return there;
}

test.each([
  ['two brand colors', 0xff1db954, 0xffbb86fc],
  ['colors that could each follow from the other', 0xff6750a4, 0xffd0bcff],
])('one primary color by day and one by night live side by side: %s', (_what, day, night) => {
  for (const sides of [['light', 'dark'] as const, ['dark', 'light'] as const]) {
    let store = new ThemeSettingsStore();
    const pick = (side: Brightness, color: number) => {
      store.setAll({ ...followPrimary(store, side)(color), schemeIndex: CUSTOM_SCHEME });
      store = onAnotherDevice(store);
    };
    for (const side of sides) pick(side, { light: day, dark: night }[side]);
    expect(store).toMatchObject({ primaryLight: day, primaryDark: night });
    pick('light', RED);
    expect(store).toMatchObject({ primaryLight: RED, primaryDark: night });
    pick('dark', GREEN);
    expect(store).toMatchObject({ primaryLight: RED, primaryDark: GREEN });
  }
});
