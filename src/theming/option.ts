import type { SchemeColorRole } from '../toolkit/theme/colorRoles';
import type { Brightness } from '../toolkit/theme/Theme';
import { contrastingRole } from './contrastingRole';
import type { ComponentColor } from './engineColors';
import { effectiveDefaultRadius } from './platformRules';
import type { ThemeInput } from './ThemeInput';

export type SettingName = Exclude<keyof ThemeInput, 'brightness'>;

/** A value in the tables of components: the name of a colour, a number or a choice. */
export type PlainValue = string | number | boolean;

/** One value for all themes, or one for each brightness, or one for each version of Material. */
export type Standard<Value> = Value | Record<Brightness, Value> | { material3?: Value; material2?: Value };

export function standardOf(
  standard: Standard<PlainValue | Record<Brightness, PlainValue>> | undefined,
  input: ThemeInput,
): PlainValue | undefined {
  if (typeof standard !== 'object') return standard;
  const version = input.useMaterial3 ? 'material3' : 'material2';
  return standardOf('light' in standard ? standard[input.brightness] : standard[version], input);
}

/** How a value of a component follows from the owner's settings. */
export interface Option<Value> {
  /** The settings that influence the value. A setting whose value is used unchanged comes first. */
  settings(material3: boolean): readonly SettingName[];
  /** Null and undefined keep plain Material's value. `hasDefaults` is false for components without engine defaults. */
  choose(input: ThemeInput, hasDefaults: boolean): Value | null | undefined;
  /** Adds a fallback for when this option has no value: another option, or a default of the engine. */
  or<const Next extends PlainValue>(next: Option<Next> | Standard<Next>): Option<Value | Next>;
}

function optionOf<Value>({ settings, choose }: Pick<Option<Value>, 'settings' | 'choose'>): Option<Value> {
  return {
    settings,
    choose,
    or<const Next extends PlainValue>(next: Option<Next> | Standard<Next>) {
      const other = typeof next === 'object' && 'choose' in next ? next : engineDefault(next);
      return optionOf<Value | Next>({
        settings: (material3) => [...settings(material3), ...other.settings(material3)],
        choose: (input, hasDefaults) => choose(input, hasDefaults) ?? other.choose(input, hasDefaults),
      });
    },
  };
}

export const option = <const Value extends PlainValue>(
  settings: readonly SettingName[],
  choose: Option<Value>['choose'],
): Option<Value> => optionOf({ settings: () => settings, choose });

/** A default of the theming engine that no setting changes. */
export const engineDefault = <const Value extends PlainValue>(standard: Standard<Value>): Option<Value> =>
  option([], (input, hasDefaults) => (hasDefaults ? (standardOf(standard, input) as Value | undefined) : null));

type KeysOf<Value> = { [Name in SettingName]: ThemeInput[Name] extends Value ? Name : never }[SettingName];
type RoleSetting = KeysOf<SchemeColorRole | null>;
type NumberSetting = KeysOf<number | null>;
type FlagSetting = KeysOf<boolean>;

/** Uses the value of a setting unchanged. */
export const settingValue = <Name extends SettingName>(name: Name) =>
  option<NonNullable<ThemeInput[Name]>>([name], (input) => input[name] as NonNullable<ThemeInput[Name]> | null);

/** Uses one option in Material 3 and another one in Material 2. */
export const versions = <Modern extends PlainValue = never, Old extends PlainValue = never>(
  material3: Option<Modern> | null,
  material2: Option<Old> | null,
): Option<Modern | Old> =>
  optionOf<Modern | Old>({
    settings: (modern) => (modern ? material3 : material2)?.settings(modern) ?? [],
    choose: (input, hasDefaults) => (input.useMaterial3 ? material3 : material2)?.choose(input, hasDefaults),
  });

/** The colour for text and icons on the colour role that the owner has chosen. */
export const foregroundOn = (name: RoleSetting) =>
  option([name], (input) => input[name] && contrastingRole[input[name]]);

/** The colour for a mark, such as a switch's thumb, on the colour role that the owner has chosen. */
export const markOn = (name: RoleSetting) =>
  option<ComponentColor>([name], (input) => input[name] && `mark-${input[name]}`);

export const percent = (opacity: number) => Math.round(opacity * 1000) / 10;

/** The chosen role's colour in a fixed opacity. */
export const tintOf = (name: RoleSetting, opacity: number) =>
  option<ComponentColor>([name], (input) => input[name] && `${input[name]}/${percent(opacity)}`);

/** Applies the opacity from a setting, or else the usual one. Colours of plain Material stay as they are. */
export const faded = (color: Option<ComponentColor>, opacity: NumberSetting, usualOpacity = 1) =>
  optionOf<ComponentColor>({
    settings: (material3) => [...color.settings(material3), opacity],
    choose: (input, hasDefaults) => {
      const plain = color.choose(input, hasDefaults);
      if (plain == null) return plain;
      const [opaque] = plain.split('/');
      const share = input[opacity] ?? usualOpacity;
      return (share === 1 ? opaque : `${opaque}/${percent(share)}`) as ComponentColor;
    },
  });

const globalRadius = option<number>(
  ['defaultRadius', 'defaultRadiusAdaptive', 'adaptiveRadius'],
  effectiveDefaultRadius,
);
export const radius = (name: NumberSetting) => settingValue(name).or(globalRadius);
export const thinBorder = (name: NumberSetting) => settingValue(name).or(settingValue('thinBorderWidth'));
export const thickBorder = (name: NumberSetting) => settingValue(name).or(settingValue('thickBorderWidth'));

/** The colour of items that aren't selected, muted if the owner wants that. */
export const unselected = (color: RoleSetting, selected: RoleSetting, mute: FlagSetting) =>
  option<ComponentColor>([color, selected, mute], (input, hasDefaults) => {
    const isThemed = hasDefaults || input[color] || input[selected];
    if (!input[mute] || !isThemed) return input[color];
    return input[color] ? `${input[color]}/64` : 'unselected';
  });

/** Gives a switch, checkbox or radio button that is off the colour of its "on" state, if the owner wants that. */
export const coloredWhileOff = (color: RoleSetting, opacity = 1) =>
  option<ComponentColor>(['unselectedToggleIsColored', color], (input) =>
    input.unselectedToggleIsColored ? `${input[color] ?? 'primary'}/${percent(opacity)}` : null,
  );
