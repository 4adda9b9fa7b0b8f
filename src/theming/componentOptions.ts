import type { ComponentName, componentValues } from '../toolkit/theme/componentValues';
import { bars } from './components/bars';
import { buttons } from './components/buttons';
import { controls } from './components/controls';
import { menus } from './components/menus';
import { navigators } from './components/navigators';
import { overlays } from './components/overlays';
import { textField } from './components/textField';
import type { ComponentColor } from './engineColors';
import { type Option, option, radius, usual, versions } from './option';

type ValueOf<Of> = Of extends { kind: 'color' }
  ? ComponentColor | number
  : Of extends { kind: 'choice'; names: readonly (infer Name)[] }
    ? Name
    : Of extends { kind: 'flag' }
      ? boolean
      : number;
export type ComponentOptions = {
  [Component in ComponentName]?: {
    [Name in keyof (typeof componentValues)[Component]]?: Option<ValueOf<(typeof componentValues)[Component][Name]>>;
  };
};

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
