import type { ThemeSettingValues } from '../../theming/settings';
import { ConfirmDialog } from '../../toolkit/overlays/ConfirmDialog';
import { type ActionRow, always, type Choice, type SwitchRow, type ThemeRow } from '../kit/ThemePanel';

/** Gives a component its plain Material 3 look, after a question. */
export const material3Row = (name: string, subject: string, look: Partial<ThemeSettingValues>): ActionRow => ({
  control: 'action',
  label: `Use Material 3 default ${name} style?`,
  explanation: 'Updates settings below to match M3 default values.',
  enabled: ({ useMaterial3 }) => useMaterial3,
  button: 'Set to M3',
  press: async (store, { open }) => {
    const question = (
      <ConfirmDialog title={`Set ${name} To Material 3`} confirmLabel="Set to M3" cancelLabel="Cancel">
        Set the {subject} settings to values that match Material 3 default style?
      </ConfirmDialog>
    );
    if (await open<boolean>(question)) store.setAll(look);
  },
});

export const navigatorDefaultsRow: SwitchRow = {
  control: 'switch',
  setting: 'useToolkitDefaults',
  label: 'Navigators use the toolkit’s defaults',
  explanation:
    'What isn’t set here falls back to the toolkit’s own defaults. Better keep this off and use those of the theming engine. It affects BottomNavigationBar, NavigationBar and NavigationRail.',
};

/** Which destinations of a bar or a rail have labels. */
export const labelChoices = <Value,>(none: Value, selected: Value, all: Value): readonly Choice<Value>[] => [
  { value: none, label: 'Items have no labels', icon: 'menu' },
  { value: selected, label: 'Only selected item has a label', icon: 'rule_outlined' },
  { value: all, label: 'All items have labels', icon: 'checklist_rtl_outlined' },
];

export const withoutGlobalRadius =
  'Does not use the global border radius setting. Avoid using large border radius on menu container.';

export const showSchemeInputRow: SwitchRow = {
  control: 'switch',
  setting: 'showSchemeInput',
  label: 'Show scheme input color values',
  enabled: always,
};

export const themeModeRow: ThemeRow = {
  control: 'buttons',
  setting: 'themeMode',
  label: 'Theme mode',
  enabled: always,
  choices: [
    { value: 'light', label: 'Light', text: 'Theme light', icon: 'wb_sunny' },
    { value: 'system', label: 'System', text: 'Theme system', icon: 'phone_iphone' },
    { value: 'dark', label: 'Dark', text: 'Theme dark', icon: 'bedtime' },
  ],
};
