import { expect, test } from 'vitest';
import { type Argb, contrastOf } from '../toolkit/theme/color';
import type { Brightness } from '../toolkit/theme/Theme';
import { colorScheme } from './colorScheme';
import { backgroundRoles, contrastingRole } from './contrastingRole';
import { tonalPalettes } from './palettes';
import { schemeList } from './schemes';
import { defaultThemeSettings, type ThemeSettingValues } from './settings';
import { tonePresets, tonesOfPreset } from './tonePresets';
import { hueChromaTone } from './tones';

const MIDNIGHT = 0;
const sides: readonly Brightness[] = ['light', 'dark'];
const settings = (changes: Partial<ThemeSettingValues> = {}) => ({ ...defaultThemeSettings(), ...changes });
const hex = (color: Argb) => color.toString(16).slice(2);

test('palettes are made from the key colour', () => {
  const { primary, error } = tonalPalettes(settings({ schemeIndex: MIDNIGHT, useKeyColors: true }), 'light');
  expect([primary(40), error(40), primary(0), primary(100)].map(hex)).toEqual(['395ba9', 'ba1a1a', '000000', 'ffffff']);
  const greys = tonalPalettes(settings({ schemeIndex: MIDNIGHT }), 'light');
  expect(hueChromaTone(greys.primary(40)).chroma).toBeLessThan(3);
});

test.each([
  ['as they are', {}],
  ['in Material 2', { useMaterial3: false }],
  [
    'with Material 3 errors and the strongest blends',
    { useM3ErrorColors: true, blendOnLevel: 40, blendOnLevelDark: 40 },
  ],
  ['with computed colours', { usedColors: 1, useToDarkMethod: true }],
  ['seeded', { useKeyColors: true }],
])('every colour of every scheme is readable on its partner, %s', (_case, changes) => {
  const unreadable = schemeList.flatMap(({ name }, schemeIndex) =>
    sides.flatMap((side) => {
      const { colors } = colorScheme(settings({ ...changes, schemeIndex }), side);
      return backgroundRoles
        .filter((role) => contrastOf(colors[role], colors[contrastingRole[role]]) < 4.5)
        .map((role) => `${name}, ${side}: ${role}`);
    }),
  );
  expect(unreadable).toEqual([]);
});

test('a blend level beyond all measure, as a design may hold, is a full one', () => {
  const onColors = (blendOnLevel: number) => colorScheme(settings({ blendOnLevel, blendLightOnColors: true }), 'light');
  expect(onColors(1e20)).toEqual(onColors(100));
});

test.each(tonePresets.map((name, usedToneSetup) => ({ name, usedToneSetup })))(
  'a seeded scheme has the tones of the preset $name',
  ({ usedToneSetup }) => {
    for (const side of sides) {
      const noBlends = { blendLevel: 0, blendLevelDark: 0 };
      const { colors } = colorScheme(settings({ ...noBlends, useKeyColors: true, usedToneSetup }), side);
      const tones = Object.entries(tonesOfPreset(usedToneSetup, side));
      for (const [role, tone] of tones) {
        expect(hueChromaTone(colors[role as keyof typeof colors]).tone, role).toBeCloseTo(tone, -0.3);
      }
    }
  },
);
