import { expect, test } from 'vitest';
import type { ThemeSettingValues } from '../theming/settings';
import { blendOver, contrastOf, READABLE } from '../toolkit/theme/color';
import { editorTheme } from '../toolkit/theme/editorTheme';
import { applyPremadeDesign, premadeDesigns } from './premadeDesigns';
import { ThemeSettingsStore } from './ThemeSettingsStore';

const hard: Record<string, Partial<ThemeSettingValues>> = {
  'as it comes': {},
  'with a bar that can hardly be seen': { appBarOpacity: 0.03, appBarOpacityDark: 0.03 },
  'with texts in the color of the page': {
    appBarBackgroundSchemeColor: 'surface',
    tabBarItemSchemeColorLight: 'surface',
    inputDecoratorSchemeColorLight: 'surface',
  },
  'with a rail in the primary color': { navRailBackgroundSchemeColor: 'primary' },
};

const cases = premadeDesigns.flatMap((design) =>
  Object.entries(hard).map(([how, settings]) => ({ name: `${design.title} ${how}`, design, settings })),
);

test.each(cases)('the editor can be read in $name', ({ design, settings }) => {
  const store = new ThemeSettingsStore();
  applyPremadeDesign(store, design);
  store.setAll(settings);
  for (const useMaterial3 of [true, false]) {
    store.set('useMaterial3', useMaterial3);
    for (const brightness of ['light', 'dark'] as const) {
      const theme = store.theme(brightness);
      const { components, colors, themeColors } = editorTheme(theme);
      expect(colors).toBe(theme.colors);
      const { appBar, tabBar, listTile, textField, textButton, filledButton, navigationRail } = components;
      const bar = blendOver(appBar.background, themeColors.scaffoldBackground);
      const rail = blendOver(navigationRail.background, themeColors.scaffoldBackground);
      const texts = {
        back: [appBar.icons, bar],
        title: [appBar.foreground, bar],
        tab: [tabBar.selected, colors.surface],
        otherTab: [tabBar.unselected, themeColors.card],
        row: [listTile.title, themeColors.card],
        secondLine: [listTile.subtitle, themeColors.card],
        field: [textField.text, colors.surface],
        label: [textField.label, colors.surface],
        link: [textButton.foreground, themeColors.card],
        destination: [navigationRail.selectedIcon, blendOver(navigationRail.indicator, rail)],
        button: [filledButton.foreground, filledButton.background],
      } as const;
      for (const [name, [text, ground]] of Object.entries(texts)) {
        const contrast = contrastOf(blendOver(text, ground), ground);
        expect(contrast, `${name}, ${brightness}, M${useMaterial3 ? 3 : 2}`).toBeGreaterThanOrEqual(READABLE);
      }
    }
  }
});
