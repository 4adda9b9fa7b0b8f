import type { SettingName } from '../../theming/option';
import type { ThemeInput } from '../../theming/ThemeInput';
import { elevation } from '../kit/ranges';
import { type Choice, isThemed, type SwitchRow, type ThemeRow } from '../kit/ThemePanel';

/** Navigators can keep to the toolkit's look while all other components have the engine's. */
export const hasEngineDefaults = (it: ThemeInput) => isThemed(it) && !it.useToolkitDefaults;

/** For rows that change a colour: the toolkit's own stays as it is, the engine's and a chosen one don't. */
export const hasColor =
  (...settings: SettingName[]) =>
  (it: ThemeInput): boolean =>
    hasEngineDefaults(it) || (isThemed(it) && settings.some((setting) => it[setting] !== null));

export const navigatorElevation = {
  ...elevation,
  label: 'Elevation',
  max: 24,
  decimals: 1,
  enabled: hasEngineDefaults,
} as const;

export const forLabelAndIcon = 'Label and icon, but own properties in API';
export const unselectedColor = { control: 'role', label: 'Unselected item color', hint: forLabelAndIcon } as const;

export const muteUnselected = {
  control: 'switch',
  label: 'Mute unselected items',
  explanation:
    'Unselected icon and text are less bright. Shared setting for icon and text, but separate properties in API.',
} as const;

export const navigatorDefaultsRow: SwitchRow = {
  control: 'switch',
  setting: 'useToolkitDefaults',
  label: 'Navigators use the toolkit’s defaults',
  explanation:
    'What isn’t set here falls back to the toolkit’s own defaults. Better keep this off and use those of the theming engine. It affects BottomNavigationBar, NavigationBar and NavigationRail.',
};

export const moreInApiRow: ThemeRow = {
  control: 'note',
  label: 'More settings with the API',
  explanation:
    'With the API you can also set the font size and the icon size, separately for selected and unselected items.',
};

/** Which destinations of a bar or a rail have labels. */
export const labelChoices = <Value>(none: Value, selected: Value, all: Value): readonly Choice<Value>[] => [
  { value: none, label: 'Items have no labels', icon: 'menu' },
  { value: selected, label: 'Only selected item has a label', icon: 'rule_outlined' },
  { value: all, label: 'All items have labels', icon: 'checklist_rtl_outlined' },
];
