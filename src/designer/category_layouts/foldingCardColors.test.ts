import { expect, test } from 'vitest';
import { baselineTheme } from '../../toolkit/theme/baselineTheme';
import { cssColor } from '../../toolkit/theme/color';
import type { Brightness } from '../../toolkit/theme/Theme';
import { foldingCardColors } from './foldingCardColors';

const [white, black, grey, red] = [0xffffffff, 0xff000000, 0xff808080, 0xffff0000];

test.each<[string, Brightness, card: number, page: number, header: string, body: string]>([
  ['a card that the page sets off has a tinted header', 'light', white, grey, '#fff5f5', '#ffffff'],
  ['by night the tint is stronger', 'dark', black, grey, '#0f0000', '#000000'],
  ['a card like the page is tinted as a whole', 'light', white, white, '#ffeded', '#fff7f7'],
  ['a card like the page, by night', 'dark', black, black, '#1a0000', '#0c0000'],
  ['a card that no tint changes', 'light', red, red, '#ff0000', '#ff0000'],
])('%s', (_what, brightness, card, page, header, body) => {
  const theme = baselineTheme(brightness, true);
  const colors = foldingCardColors({
    brightness,
    colors: { ...theme.colors, primary: red },
    themeColors: { ...theme.themeColors, card, scaffoldBackground: page },
  });
  expect([cssColor(colors.header), cssColor(colors.body)]).toEqual([header, body]);
});
