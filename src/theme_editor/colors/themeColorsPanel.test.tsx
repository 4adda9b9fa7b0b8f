// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { control, isThere, tap } from '../../editor_kit/testScreen';
import { CUSTOM_SCHEME } from '../../theming/schemes';
import { defaultThemeSettings, type ThemeSettingValues, themeSettingKeys } from '../../theming/settings';
import type { Brightness } from '../../toolkit/theme/Theme';
import { openPanel } from '../kit/testPanel';
import { themeColorsPanel } from './themeColorsPanel';

const open = (settings: Partial<ThemeSettingValues>, brightness?: Brightness) =>
  openPanel(themeColorsPanel, settings, brightness);

test('a scheme becomes the start of the owner’s own, after a question', async () => {
  const store = await open({ schemeIndex: 1 });
  await tap('Example Greens theme');
  await tap('Example Midnight');
  await tap('Copy');
  await tap('CANCEL');
  expect(store).toMatchObject({ schemeIndex: 0, primaryLight: 0xff004881 });
  await tap('Copy');
  await tap('COPY');
  expect(store).toMatchObject({
    schemeIndex: CUSTOM_SCHEME,
    primaryLight: 0xff00296b,
    primaryContainerLight: 0xffa0c2ed,
    tertiaryLight: 0xffd26900,
    primaryDark: 0xffb1cff5,
  });
  expect(isThere('Customizable theme')).toBe(true);
});

test('computed dark colours are copied as they are seen', async () => {
  const store = await open({ schemeIndex: 0, useToDarkMethod: true, darkMethodLevel: 0 });
  await tap('Copy');
  await tap('COPY');
  expect(store).toMatchObject({ primaryDark: 0xffa0c2ed, primaryContainerDark: 0xff00296b });
});

test('a reset brings back the twelve colours, and changes nothing else', async () => {
  const changed = { schemeIndex: CUSTOM_SCHEME, blendLevel: 20, defaultRadius: 4 };
  const store = await open({ ...changed, primaryLight: 0xff112233, tertiaryContainerDark: 0xff445566 });
  await tap('Reset');
  await tap('RESET');
  const settings = Object.fromEntries(themeSettingKeys.map((key) => [key, store[key]]));
  expect(settings).toEqual({ ...defaultThemeSettings(), ...changed });
});

const seeded = { useKeyColors: true, useM3ErrorColors: true, useToDarkMethod: true };
const plain = { useThemingEngine: false, swapLightColors: true, swapDarkColors: true, useToDarkMethod: true };
const on = { isOn: true, isDisabled: false };
const off = { isOn: false, isDisabled: false };
const offAndDisabled = { isOn: false, isDisabled: true };

test.each<[label: string, brightness: Brightness, settings: Partial<ThemeSettingValues>, state: typeof on]>([
  ['Use Material 3 error colors', 'light', { useM3ErrorColors: true }, on],
  ['Use Material 3 error colors', 'light', seeded, offAndDisabled],
  ['Swap secondary and tertiary', 'light', {}, on],
  ['Swap secondary and tertiary', 'light', { useMaterial3: false }, offAndDisabled],
  ['Swap light primary and secondary', 'light', { swapLightColors: true }, on],
  ['Swap light primary and secondary', 'light', plain, offAndDisabled],
  ['Swap dark primary and secondary', 'dark', { swapLightColors: true }, off],
  ['Swap dark primary and secondary', 'dark', plain, offAndDisabled],
  ['Compute dark theme', 'dark', { useToDarkMethod: true }, on],
  ['Compute dark theme', 'dark', seeded, offAndDisabled],
  ['Compute dark theme', 'dark', plain, offAndDisabled],
  ['Computed dark swaps main and container', 'dark', {}, offAndDisabled],
  ['Computed dark swaps main and container', 'dark', { useToDarkMethod: true }, on],
])('%s in a %s theme with %o', async (label, brightness, settings, state) => {
  await open(settings, brightness);
  const { checked, disabled } = control(label, '[role=switch]');
  expect({ isOn: checked, isDisabled: disabled }).toEqual(state);
});

test('what only counts in the dark is there only in the dark', async () => {
  await open({});
  expect(isThere('Compute dark theme')).toBe(false);
  expect(isThere('Blend level')).toBe(false);
});
