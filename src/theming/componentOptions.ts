import { bars } from './components/bars';
import { buttons } from './components/buttons';
import type { ComponentOptions } from './components/ComponentOptions';
import { controls } from './components/controls';
import { menus } from './components/menus';
import { navigators } from './components/navigators';
import { overlays } from './components/overlays';
import { textField } from './components/textField';
import { option, radius, usual, versions } from './option';

/**
 * What each value of a component follows: a setting, then others, then the engine's default. What isn't listed always has
 * the value of plain Material, which `componentValues` tells.
 *
 * So a setting becomes a property: `cardBorderRadius` (`settings.ts`) is the `radius` of a `card` here, `themedComponents`
 * works out what is in force, and `ThemeScope` writes `--card-radius`.
 */
export const componentOptions: ComponentOptions = {
  ...buttons,
  ...controls,
  textField,
  ...menus,
  ...overlays,
  ...bars,
  ...navigators,
  card: { radius: radius('cardBorderRadius').or({ material2: 12 }) },
  listTile: { selected: usual('accent') },
  divider: {
    color: versions(
      option(['useM2StyleDividerInM3'], (input) => (input.useM2StyleDividerInM3 ? 'divider' : null)),
      null,
    ),
  },
};
