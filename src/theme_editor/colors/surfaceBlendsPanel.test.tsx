// @vitest-environment happy-dom
import { beforeAll, expect, test } from 'vitest';
import { loadColorNames } from '../../catalogues/colors/colorNames';
import { control, eventually, tap } from '../../editor_kit/testScreen';
import type { ThemeSettingValues } from '../../theming/settings';
import type { Brightness } from '../../toolkit/theme/Theme';
import { openPanel, said } from '../kit/testPanel';
import { surfaceBlendsPanel } from './surfaceBlendsPanel';

beforeAll(() => loadColorNames());

const open = (settings: Partial<ThemeSettingValues> = {}, brightness?: Brightness) =>
  openPanel(surfaceBlendsPanel, settings, brightness);

const allPlatforms: Partial<ThemeSettingValues> = {
  adaptiveRemoveElevationTintLight: 'all',
  adaptiveElevationShadowsBackLight: 'all',
};

test.each<[row: string, text: string, Partial<ThemeSettingValues>, Brightness?]>([
  [
    'Surface blend mode',
    'Level surface and background, low scaffold\nSurface\u202f1x  Background\u202f1x  Scaffold\u202f1/2x',
    {},
  ],
  [
    'Surface blend mode',
    'Tertiary container dialog, very high scaffold\nSurface\u202f1/2x  Background\u202f1/2x  Scaffold\u202f3x\nDialog\u202f1/2x blend of tertiary container color',
    { surfaceModeDark: 'highScaffoldLowSurfacesVariantDialog' },
    'dark',
  ],
  ['Surface blend mode', '', { surfaceModeLight: 'custom' }],
  ['Blend level', '40', { blendLevel: 40 }],
  ['Blend level', '0', { blendLevel: 40, blendLevelDark: 0 }, 'dark'],
  ['Contrast colors blend level', '30', { blendOnLevel: 30 }],
  ['Contrast colors blend level', '', { blendOnLevel: 30, useKeyColors: true }],
  ['Contrast colors blend level', '', { blendOnLevel: 30, useSubThemes: false }],
  ['Adaptive M3 elevation tint removal', 'All platforms', allPlatforms],
  ['Adaptive M3 elevation tint removal', 'Off (Default)', allPlatforms, 'dark'],
  ['Adaptive shadows back in M3', 'Off (Default)', { ...allPlatforms, useMaterial3: false }],
  [
    'Light blend and surface tint color',
    'Color primary (default): Dodger Blue Blue [500] #FF2196F3',
    { schemeIndex: 55, primaryLight: 0xff2196f3 },
  ],
  ['Light blend and surface tint color', 'Color: Black #FF000000', { surfaceTintLight: 0xff000000 }],
  ['Dark blend and surface tint color', 'Color White #FFFFFFFF', { surfaceTintDark: 0xffffffff }, 'dark'],
])('%s says "%s" with %o', async (row, text, settings, brightness) => {
  await open(settings, brightness);
  expect(said(row)).toBe(text);
});

test('a tap beside the buttons tries one mode after the other, of the brightness in view', async () => {
  const store = await open({ surfaceModeLight: 'custom' }, 'dark');
  const seen = [];
  for (let taps = 0; taps < 10; taps++) {
    await tap('Next surface blend mode');
    seen.push(store.surfaceModeDark);
  }
  expect(seen[2]).toBe('highScaffoldLowSurfacesVariantDialog');
  expect(seen[3]).toBe('level');
  expect(new Set(seen).size).toBe(9);
  expect(store.surfaceModeLight).toBe('custom');

  const another = await open({ surfaceModeLight: 'custom' });
  await tap('Next surface blend mode');
  expect(another.surfaceModeLight).toBe('level');
});

test('the tint follows the picker, and "Cancel" unsets it again', async () => {
  const store = await open();
  const shown = store.theme('light').colors.surfaceTint;
  await tap('Light blend and surface tint color');
  const code = `#${(shown & 0xffffff).toString(16).toUpperCase()}`;
  await eventually(() => expect(control('Color code').value).toBe(code));
  await tap('Primary');
  await tap('Red');
  expect(store.surfaceTintLight).toBe(0xfff44336);
  await tap('Cancel');
  expect(store.surfaceTintLight).toBeNull();
});

test('"Default" gives the surfaces their own tint back, in this mode only', async () => {
  const store = await open({ surfaceTintLight: 0xff000000, surfaceTintDark: 0xff000000 });
  await tap('Default');
  expect(store).toMatchObject({ surfaceTintLight: null, surfaceTintDark: 0xff000000 });
});
