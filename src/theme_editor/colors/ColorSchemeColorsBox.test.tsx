// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { eventually, isThere, tap } from '../../editor_kit/testScreen';
import { CUSTOM_SCHEME } from '../../theming/schemes';
import type { ThemeSettingValues } from '../../theming/settings';
import type { Brightness } from '../../toolkit/theme/Theme';
import { openPanel } from '../kit/testPanel';
import { ColorSchemeColorsBox } from './ColorSchemeColorsBox';

const open = (settings: Partial<ThemeSettingValues> = {}, brightness?: Brightness) =>
  openPanel(
    [{ control: 'view', view: ColorSchemeColorsBox }],
    { schemeIndex: CUSTOM_SCHEME, useKeyColors: true, ...settings },
    brightness,
  );

/** All text on the tile of a colour role. */
const tile = (role: string) =>
  [...document.querySelectorAll('.color-tile')]
    .map((it) => it.textContent.replaceAll('\u200b', ''))
    .find((text) => text.startsWith(role));

test.each<[Brightness, 'keepPrimary' | 'keepDarkPrimary', string, string]>([
  ['light', 'keepPrimary', 'Tone 40', '#FF004881'],
  ['dark', 'keepDarkPrimary', 'Tone 80', '#FF9FC9FF'],
])('a %s colour is kept by its switch, and then is no tone of a palette', async (brightness, setting, tone, kept) => {
  const store = await open({}, brightness);
  expect(tile('primary')).toContain(tone);
  await tap('Keep primary');
  expect(store[setting]).toBe(true);
  expect(tile('primary')).not.toContain('Tone');
  expect(tile('onPrimary')).not.toContain('Tone');
  await eventually(() => expect(tile('primary')).toContain(kept));
});

test('without key colours there are neither tones nor switches', async () => {
  await open({ useKeyColors: false });
  expect(isThere('Keep primary')).toBe(false);
  expect(document.body.textContent).not.toContain('Tone');
});

test('a tile tells what the scheme put in: for computed dark colours the light ones, but not for errors', async () => {
  await open({ showSchemeInput: true, useToDarkMethod: true }, 'dark');
  expect(tile('primary')).toContain('Scheme input#FF004881');
  expect(tile('error')).toContain('Scheme input#FFCF6679');
  expect(tile('surface')).not.toContain('Scheme input');
});
