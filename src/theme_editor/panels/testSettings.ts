import { isEditorSetting } from '../../theme_store/editorSettings';
import type { ThemeSettingKey, ThemeSettingValues } from '../../theming/settings';
import type { ThemePanel, ThemeRow } from '../kit/ThemePanel';

type Settings = Partial<ThemeSettingValues>;
type SettingRow = Extract<ThemeRow, { setting: unknown }>;

/** The rows of a panel that change the theme, without those that change only the editor. */
export const settingRows = (panel: ThemePanel): SettingRow[] =>
  panel
    .flatMap((row) => ('rows' in row ? row.rows : [row]))
    .filter((row): row is SettingRow => 'setting' in row && !isEditorSetting(row.setting as ThemeSettingKey));

/** Values for the setting of a row that differ as much as possible. */
export function valuesOf(row: SettingRow): readonly unknown[] {
  if (row.control === 'role') return ['error', 'tertiaryContainer'];
  if (row.control === 'slider') return [row.max, row.min].map((value) => (row.isPercent ? value / 100 : value));
  if (row.control === 'switch') return [row.on ?? true, row.on === undefined ? false : row.off];
  return row.choices.map(({ value }) => value);
}

export const adaptive: Settings = { defaultRadius: 20, defaultRadiusAdaptive: 4, adaptiveRadius: 'apple' };

const coloredTabs: Settings = { tabBarItemSchemeColorLight: 'secondary', tabBarItemSchemeColorDark: 'secondary' };

/** Settings that tests combine with the one under test, because some have an effect only together with others. */
export const companionSettings: readonly Settings[] = [
  {},
  { schemeIndex: 0 },
  { ...adaptive, ...coloredTabs, fabUseShape: true, tooltipSchemeColor: 'tertiary' },
  { ...adaptive, previewPlatform: 'iOS', navBarBackgroundSchemeColor: 'tertiary', useKeyColors: true, schemeIndex: 55 },
];
