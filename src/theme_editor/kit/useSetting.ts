import { untracked } from 'mobx';
import { useContext } from 'react';
import { isEditorSetting } from '../../theme_store/editorSettings';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { settingDefault } from '../../theming/settingDefault';
import { themeSettings } from '../../theming/settings';
import { settingKey, themeInput } from '../../theming/ThemeInput';
import { settingsInForce } from '../../theming/valueInForce';
import { PausedContext } from '../../toolkit/layouts/useInView';
import { useLook } from '../../toolkit/theme/useLook';
import { type AnyRow, type Choice, isThemed, type RowText, type ThemeRow } from './ThemePanel';
import { useEditorSettings } from './useEditorSettings';

export interface RowProps<Control> {
  row: ThemeRow & { control: Control };
  store: ThemeSettingsStore;
}

const untrackedViews = new WeakMap<ThemeSettingsStore, ThemeSettingsStore>();

/** The store, or for rows on a panel out of view one whose changes they don't follow. They read it again once in view. */
function useStoreInView(store: ThemeSettingsStore): ThemeSettingsStore {
  if (!useContext(PausedContext)) return store;
  const view =
    untrackedViews.get(store) ?? new Proxy(store, { get: (all, key) => untracked(() => Reflect.get(all, key)) });
  untrackedViews.set(store, view);
  return view;
}

/**
 * For observers: the settings in force, for the light or dark theme in view. A component re-renders only when a setting
 * that it has read changes.
 */
export const useSettingsInForce = (store: ThemeSettingsStore) =>
  settingsInForce(themeInput(useStoreInView(store), useLook().brightness));

/** The texts of a row, and whether it is disabled. */
export function useRow(row: AnyRow, store: ThemeSettingsStore) {
  const theme = useSettingsInForce(store);
  const isDisabled = !(row.enabled ?? isThemed)(theme);
  const say = (text: RowText | undefined) => (typeof text === 'function' ? text(theme, store) : text);
  const explanation = typeof row.explanation === 'function' ? row.explanation(theme) : row.explanation;
  return { theme, say, tile: { title: say(row.label), explanation, isDisabled } };
}

export function useSetting<Value>(row: Extract<ThemeRow, { setting: unknown }>, store: ThemeSettingsStore) {
  const { theme, say, tile } = useRow(row, store);
  const key = settingKey(row.setting, theme.brightness);
  const editor = useEditorSettings();
  const keeper = isEditorSetting(key) ? editor : store;
  return {
    theme,
    say,
    tile,
    /** Null while the row is disabled, unless it has `showsStoredWhileDisabled`. */
    value: tile.isDisabled && !row.showsStoredWhileDisabled ? null : (keeper[key] as Value | null),
    canBeUnset: themeSettings[key].nullable,
    /** The value that the theme uses while the owner has chosen none. */
    defaultInForce: () => settingDefault(row.setting, theme),
    set: (value: Value | null) => keeper.set(key, value as never),
  };
}

/** Like `useSetting`, but also finds out which of the row's choices is selected. */
export function useChoice(row: RowProps<'choice' | 'buttons'>['row'], store: ThemeSettingsStore) {
  const setting = useSetting<unknown>(row, store);
  const { say } = setting;
  const choices = (row.choices as readonly Choice<unknown>[]).map((choice) => ({
    ...choice,
    label: say(choice.label) ?? String(choice.value),
    color: say(choice.color),
  }));
  const inForce = setting.value ?? (setting.canBeUnset ? null : setting.defaultInForce()?.value);
  const selected = choices.findIndex(({ value }) => value === inForce);
  // Stands for a value in a saved design that is no longer offered.
  const none: (typeof choices)[number] = { value: null, label: '', color: 'surfaceVariant' };
  const chosen = choices[selected] ?? none;
  const lines = [say(chosen.text) ?? chosen.label, say(row.hint)];
  const tile = {
    ...setting.tile,
    explanation: setting.tile.explanation ?? chosen.explanation,
    subtitle: lines.filter(Boolean).join('\n'),
  };
  return { ...setting, tile, choices, selected, chosen };
}
