import { expect, test } from 'vitest';
import { applyPremadeDesign, premadeDesigns } from '../../theme_store/premadeDesigns';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { blendOver, contrastOf, READABLE } from '../../toolkit/theme/color';
import { customProperties } from '../../toolkit/theme/customProperties';
import { colorIn, componentColorCards, schemeColorCards, themeColorCards } from './colorTables';
import { textColorOn } from './textColorOn';

const cards = [...schemeColorCards, ...themeColorCards, ...componentColorCards];

test.each(premadeDesigns)('names on the colors of $title can be read', (design) => {
  const store = new ThemeSettingsStore();
  applyPremadeDesign(store, design);
  for (const useMaterial3 of [true, false]) {
    store.set('useMaterial3', useMaterial3);
    for (const theme of [store.theme('light'), store.theme('dark')]) {
      const properties = customProperties(theme);
      for (const { label, color, textColor } of cards) {
        const background = blendOver(
          typeof color === 'function' ? color(theme) : colorIn(theme, color),
          theme.components.card.background,
        );
        const css = textColorOn(background, theme, textColor).replace(
          /var\((.*)\)/,
          (_, name) => properties.get(name)!,
        );
        const text = Number(`0x${css.slice(7) || 'ff'}${css.slice(1, 7)}`);
        expect(contrastOf(blendOver(text, background), background), label).toBeGreaterThanOrEqual(READABLE);
      }
    }
  }
});
