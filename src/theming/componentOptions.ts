import { bars } from './components/bars';
import { buttons } from './components/buttons';
import type { ComponentOptions } from './components/ComponentOptions';
import { controls } from './components/controls';
import { menus } from './components/menus';
import { navigators } from './components/navigators';
import { overlays } from './components/overlays';
import { textField } from './components/textField';
import { option, radius, versions } from './option';

/**
 * How each value of a component follows from the owner's settings and the engine's defaults. Values that aren't listed
 * stay as they are in plain Material (see `componentValues`).
 *
 * An example: the setting `cardBorderRadius` becomes the `radius` of a `card` here. `themedComponents` works out the value
 * that applies, and `ThemeScope` writes it as `--card-radius`.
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
  divider: {
    color: versions(
      option(['useM2StyleDividerInM3'], (input) => (input.useM2StyleDividerInM3 ? 'divider' : null)),
      null,
    ),
  },
};
