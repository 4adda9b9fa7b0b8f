import { expect, test } from 'vitest';
import { applyPremadeDesign, premadeDesigns } from '../../theme_store/premadeDesigns';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { blendOver, contrastOf, READABLE } from '../../toolkit/theme/color';
import { customProperties } from '../../toolkit/theme/customProperties';
import { colorIn, componentColorCards, schemeColorCards, themeColorCards } from './colorTables';
import { printOn } from './printOn';

const cards = [...schemeColorCards, ...themeColorCards, ...componentColorCards];

test.each(premadeDesigns)('names on the colors of $title can be read', (design) => {
  const store = new ThemeSettingsStore();
  applyPremadeDesign(store, design);
  for (const useMaterial3 of [true, false]) {
    store.set('useMaterial3', useMaterial3);
    for (const theme of [store.theme('light'), store.theme('dark')]) {
      const properties = customProperties(theme);
      for (const { label, color, ink } of cards) {
        const ground = blendOver(
          typeof color === 'function' ? color(theme) : colorIn(theme, color),
          theme.components.card.background,
        );
        const css = printOn(ground, theme, ink).replace(/var\((.*)\)/, (_, name) => properties.get(name)!);
        const print = Number(`0x${css.slice(7) || 'ff'}${css.slice(1, 7)}`);
        expect(contrastOf(blendOver(print, ground), ground), label).toBeGreaterThanOrEqual(READABLE);
      }
    }
  }
});
