import type { SettingName } from '../../theming/option';
import type { ThemeInput } from '../../theming/ThemeInput';
import { elevation } from '../kit/ranges';
import { type Choice, isThemed, type SwitchRow, type ThemeRow } from '../kit/ThemePanel';

/** Whether navigation bars have the engine's defaults. The owner can leave them those of the toolkit. */
export const hasEngineDefaults = (it: ThemeInput) => isThemed(it) && !it.useToolkitDefaults;

/**
 * Enables rows that change a colour, such as its opacity. They affect the engine's colour and a chosen one, but not the
 * toolkit's.
 */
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

/** The choices for which items of a navigation bar have labels. */
export const labelChoices = <Value>(none: Value, selected: Value, all: Value): readonly Choice<Value>[] => [
  { value: none, label: 'Items have no labels', icon: 'menu' },
  { value: selected, label: 'Only selected item has a label', icon: 'rule_outlined' },
  { value: all, label: 'All items have labels', icon: 'checklist_rtl_outlined' },
];
