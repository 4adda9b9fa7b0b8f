// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { show } from '../../editor_kit/testScreen';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import type { ThemeSettingValues } from '../../theming/settings';
import { cssColor } from '../../toolkit/theme/color';
import { customProperties } from '../../toolkit/theme/customProperties';
import type { Brightness, Theme } from '../../toolkit/theme/Theme';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import { ColorSchemeColorsGrid, ComponentColorsPanel, ThemeDataColorsGrid } from './ColorGrids';

async function open(settings: Partial<ThemeSettingValues>, brightness: Brightness = 'light') {
  const store = new ThemeSettingsStore();
  store.setAll(settings);
  const theme = store.theme(brightness);
  const draw = await show(scoped(theme));
  return { theme, change: (changed: Theme) => draw(scoped(changed)) };
}
const scoped = (theme: Theme) => (
  <ThemeScope theme={theme}>
    <ColorSchemeColorsGrid />
    <ThemeDataColorsGrid />
    <ComponentColorsPanel />
  </ThemeScope>
);

const cards = () => [...document.querySelectorAll<HTMLElement>('.color-card')];
const card = (label: string) => cards().findLast(({ textContent }) => textContent === label)!;

/** The colour in which a browser would paint a card. */
function paintOf(label: string, theme: Theme): string | undefined {
  const paint = card(label).style.getPropertyValue('--paint');
  return paint.startsWith('var(') ? customProperties(theme).get(paint.slice(4, -1)) : paint;
}

test.each([true, false])('cards show what components get, with Material 3: %s', async (useMaterial3) => {
  const { theme } = await open({ useMaterial3, navBarIndicatorSchemeColor: 'error', switchSchemeColor: 'tertiary' });
  expect(cards()).toHaveLength(30 + 18 + 35);
  for (const { textContent } of cards()) expect(paintOf(textContent!, theme), textContent!).toMatch(/^#/);
  const { colors, components, primaryTextTheme } = theme;
  expect(paintOf('Switch', theme)).toBe(cssColor(colors.tertiary));
  expect(paintOf('Navigation\nBar\nIndicator', theme)).toBe(cssColor(components.navigationBar.indicator));
  expect(paintOf('PrimaryText\nTheme', theme)).toBe(cssColor(primaryTextTheme.titleMedium.color));
});

test.each([true, false])('a text field without a filling shows its line, with Material 3: %s', async (useMaterial3) => {
  const { theme } = await open({ useMaterial3, useSubThemes: false });
  expect(paintOf('Input\nDecorator', theme)).toBe(cssColor(theme.colors.primary));
});

test('surfaces that don’t suit the theme say so, as soon as they don’t', async () => {
  const off = () =>
    cards().flatMap(({ textContent }) => (textContent!.endsWith('\nTOO HIGH') ? [textContent!.split('\n')[0]] : []));
  const { theme, change } = await open({}, 'dark');
  expect(off()).toEqual([]);
  await change({ ...theme, colors: { ...theme.colors, surface: 0xffdddddd } });
  // “Card” warns, too, because that warning depends on the scheme's surface colour.
  expect(off()).toEqual(['Surface', 'Card']);
  await change({ ...theme, themeColors: { ...theme.themeColors, scaffoldBackground: 0xffdddddd, canvas: 0xffdddddd } });
  expect(off()).toEqual(['Scaffold']);
});
