import type { Panel } from '../../editor_kit/Panel';
import type { ThemeModeChoice } from '../../theming/enumerations';

const themeModes = [
  { label: 'System', value: 'system' },
  { label: 'Light', value: 'light' },
  { label: 'Dark', value: 'dark' },
] as const;

/** Used for the theme mode of the shop's app and for that of the editor itself. */
export const themeModeRows: Panel<{ themeMode: ThemeModeChoice }> = [
  { control: 'radios', field: 'themeMode', label: 'Theme Mode', options: themeModes },
];

export const nameOfThemeMode = (mode: ThemeModeChoice) => themeModes.find(({ value }) => value === mode)?.label;
