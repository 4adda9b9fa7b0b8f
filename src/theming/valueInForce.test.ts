import { expect, test } from 'vitest';
import { defaultThemeSettings } from './settings';
import { themeInput } from './ThemeInput';
import { settingsInForce } from './valueInForce';

test.each([
  [true, 8],
  [false, null],
])('with component themes (%s) a radius counts as %s; colours and app bars always count', (useSubThemes, radius) => {
  const kept = { ...defaultThemeSettings(), cardBorderRadius: 8, appBarElevation: 3, useKeyColors: true, useSubThemes };
  const { cardBorderRadius, appBarElevation, useKeyColors } = settingsInForce(themeInput(kept, 'light'));
  expect([cardBorderRadius, appBarElevation, useKeyColors]).toEqual([radius, 3, true]);
});
