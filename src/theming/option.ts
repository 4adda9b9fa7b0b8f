import type { SchemeColorRole } from '../toolkit/theme/colorRoles';
import { contrastingRole } from './contrastingRole';
import type { ComponentColor } from './engineDefaults';
import { effectiveDefaultRadius } from './platformRules';
import type { ThemeInput } from './ThemeInput';

export type SettingName = Exclude<keyof ThemeInput, 'brightness'>;
type Chosen = ComponentColor | number | string | boolean | null | undefined;

/** What a value of a component makes of the owner's settings. */
export interface Option {
  /** The settings that it follows in Material 3 or 2, the one that it shows as it is first. */
  settings(material3: boolean): readonly SettingName[];
  /** No value leaves the default in force. The engine's own default is given where it has one. */
  choose(input: ThemeInput, standard: Chosen): Chosen;
}

type KeysOf<Value> = { [Name in SettingName]: ThemeInput[Name] extends Value ? Name : never }[SettingName];
type RoleSetting = KeysOf<SchemeColorRole | null>;
type NumberSetting = KeysOf<number | null>;
type FlagSetting = KeysOf<boolean>;

export const option = (settings: readonly SettingName[], choose: Option['choose']): Option => ({
  settings: () => settings,
  choose,
});

/** The setting as it is. */
export const chosen = (name: SettingName) => option([name], (input) => input[name]);

export const firstOf = (...options: readonly Option[]): Option => ({
  settings: (material3) => options.flatMap(({ settings }) => settings(material3)),
  choose: (input, standard) => {
    for (const { choose } of options) {
      const value = choose(input, standard);
      if (value != null) return value;
    }
    return null;
  },
});

/** For Material 3 and for Material 2. */
export const versions = (material3: Option | null, material2: Option | null): Option => ({
  settings: (modern) => (modern ? material3 : material2)?.settings(modern) ?? [],
  choose: (input, standard) => (input.useMaterial3 ? material3 : material2)?.choose(input, standard),
});

/** Text or icons on the colour of a role. */
export const on = (name: RoleSetting) => option([name], (input) => input[name] && contrastingRole[input[name]]);

/** A mark on the colour of a role, such as the thumb of a switch. */
export const markOn = (name: RoleSetting) => option([name], (input) => input[name] && `mark-${input[name]}`);

export const percent = (opacity: number) => Math.round(opacity * 1000) / 10;

/** A fixed share of the role's colour. */
export const tintOf = (name: RoleSetting, opacity: number) =>
  option([name], (input) => input[name] && `${input[name]}/${percent(opacity)}`);

const standard = option([], (_, value) => value);
export const orStandard = (color: Option) => firstOf(color, standard);

/** The colour in the opacity that is set for it, or else in the usual one. Plain Material colours stay as they are. */
export const faded = (color: Option, opacity: NumberSetting, usual = 1): Option => ({
  settings: (material3) => [...color.settings(material3), opacity],
  choose: (input, value) => {
    const plain = color.choose(input, value);
    const share = input[opacity] ?? usual;
    return plain == null || share === 1 ? plain : `${String(plain).split('/')[0]}/${percent(share)}`;
  },
});

const globalRadius = option(['defaultRadius', 'defaultRadiusAdaptive', 'adaptiveRadius'], effectiveDefaultRadius);
export const radius = (name: NumberSetting) => firstOf(chosen(name), globalRadius);
export const thinBorder = (name: NumberSetting) => firstOf(chosen(name), chosen('thinBorderWidth'));
export const thickBorder = (name: NumberSetting) => firstOf(chosen(name), chosen('thickBorderWidth'));

export const inked = (color: Option) => ({ foreground: color, overlay: color });
export const outlined = (color: Option) => ({ outline: color, selectedOutline: color });

/** Items that aren't selected, less bright if wanted. */
export const unselected = (color: RoleSetting, selected: RoleSetting, mute: FlagSetting) =>
  option([color, selected, mute], (input, value) => {
    const themed = value != null || input[color] || input[selected];
    if (!input[mute] || !themed) return input[color];
    return input[color] ? `${input[color]}/64` : 'unselected';
  });

/** A switch, box or ring that is off, in the colour that it has when it is on. */
export const coloredWhileOff = (color: RoleSetting, opacity = 1) =>
  option(['unselectedToggleIsColored', color], (input) =>
    input.unselectedToggleIsColored ? `${input[color] ?? 'primary'}/${percent(opacity)}` : null,
  );

/** How high a navigation bar lies. One that keeps to the toolkit's defaults keeps its height, too. */
export const unlessPlain = (name: NumberSetting) =>
  option([name], (input) => (input.useToolkitDefaults ? null : input[name]));
