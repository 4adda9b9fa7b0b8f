import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { settingDefault } from '../../theming/settingDefault';
import { themeSettings } from '../../theming/settings';
import { settingKey, type ThemeInput, themeInput } from '../../theming/ThemeInput';
import { useLook } from '../../toolkit/theme/useLook';
import { type AnyRow, type Choice, isThemed, type Text, type ThemeRow } from './ThemePanel';

export interface RowProps<Control> {
  row: ThemeRow & { control: Control };
  store: ThemeSettingsStore;
}

export const textOf = (text: Text | undefined, theme: ThemeInput) => (typeof text === 'function' ? text(theme) : text);

/** What a row says, and the theme of the mode in view: whoever reads a setting of it is drawn anew with that one only. */
export function useRow(row: AnyRow, store: ThemeSettingsStore) {
  const theme = themeInput(store, useLook().brightness);
  const isDisabled = !(row.enabled ?? isThemed)(theme);
  return { theme, tile: { title: textOf(row.label, theme), explanation: row.explanation, isDisabled } };
}

/** A row's setting: what it shows, and how a change is kept. */
export function useSetting<Value>(row: Extract<ThemeRow, { setting: unknown }>, store: ThemeSettingsStore) {
  const { theme, tile } = useRow(row, store);
  const key = settingKey(row.setting, theme.brightness);
  return {
    theme,
    tile,
    /** None while the row is at rest, whatever is stored. */
    value: tile.isDisabled ? null : (theme[row.setting] as Value | null),
    canBeUnset: themeSettings[key].nullable,
    /** What is in force while nothing is chosen. */
    standard: () => settingDefault(row.setting, theme),
    set: (value: Value | null) => store.set(key, value as never),
  };
}

/** The same for a row that offers choices. At rest it shows the one that is in force. */
export function useChoice(row: RowProps<'choice' | 'buttons'>['row'], store: ThemeSettingsStore) {
  const setting = useSetting<unknown>(row, store);
  const choices: readonly Choice<unknown>[] = row.choices;
  const inForce = setting.value ?? (setting.canBeUnset ? null : setting.standard()?.value);
  const selected = choices.findIndex(({ value }) => value === inForce);
  const chosen = choices[selected]!;
  const lines = [chosen.text ?? chosen.label, row.hint].map((text) => textOf(text, setting.theme));
  return { ...setting, choices, selected, chosen, subtitle: lines.filter(Boolean).join('\n') };
}
