import { hasOwnColors, ownColorSettings } from '../../theming/schemes';
import {
  canHold,
  type Setting,
  type ThemeSettingKey,
  type ThemeSettingValues,
  themeSettings,
} from '../../theming/settings';
import type { Brightness } from '../../toolkit/theme/Theme';
import { type Field, optional } from '../fields';
import { isStoredMap } from '../json';
import { type RecordOf, type RecordType, record } from '../record';
import { type SchemeEntry, schemeEntries } from './schemeEntries';
import { settingField } from './settingField';

type Entries = readonly SchemeEntry[];

const entriesOf = (entries: Entries, side: Brightness) => entries.filter(({ only = side }) => only === side);

/** The theme setting that an entry stores; null if it stores something else. */
function settingOf(entry: SchemeEntry, side: Brightness): ThemeSettingKey | null {
  if ('light' in entry) return entry[side];
  if ('entries' in entry) return null;
  return 'setting' in entry ? entry.setting : entry.key;
}

const settingsOf = (entries: Entries): (ThemeSettingKey | null)[] =>
  entries.flatMap((entry) =>
    'entries' in entry ? settingsOf(entry.entries) : [settingOf(entry, 'light'), settingOf(entry, 'dark')],
  );
/** The theme settings that are stored in designs. */
export const carriedSettings: ReadonlySet<ThemeSettingKey | null> = new Set(settingsOf(schemeEntries));

function fieldOf(entry: SchemeEntry, side: Brightness, name: string): Field<unknown> {
  if (entry.field) return entry.field;
  if ('entries' in entry) {
    const type = schemeRecord(`${name}.${entry.key}`, entry.entries, side);
    if (entry.optional) return optional(type);
    const { missing } = entry;
    return { ...type, read: (stored) => type.read(missing && !isStoredMap(stored) ? missing : stored) };
  }
  const setting: Setting<unknown> = themeSettings[settingOf(entry, side)!];
  return settingField(setting, { ...entry, asText: side === 'dark' && entry.darkAsText });
}

function schemeRecord(name: string, entries: Entries, side: Brightness): RecordType<Record<string, Field<unknown>>> {
  return record(
    name,
    Object.fromEntries(entriesOf(entries, side).map((entry) => [entry.key, fieldOf(entry, side, name)])),
  );
}

export const schemeSettings = {
  light: schemeRecord('LightTheme', schemeEntries, 'light'),
  dark: schemeRecord('DarkTheme', schemeEntries, 'dark'),
};
export interface SchemeSettings extends RecordOf<typeof schemeSettings.light> {}

function eachSetting(
  theme: Record<string, unknown>,
  entries: Entries,
  side: Brightness,
  visit: (theme: Record<string, unknown>, key: string, setting: ThemeSettingKey) => void,
): void {
  for (const entry of entriesOf(entries, side)) {
    const setting = settingOf(entry, side);
    if (setting) visit(theme, entry.key, setting);
    else if ('entries' in entry && theme[entry.key]) {
      eachSetting(theme[entry.key] as SchemeSettings, entry.entries, side, visit);
    }
  }
}

/**
 * Reads the theme settings from a design's two themes; the light theme wins where both have a setting. Colours that the
 * owner didn't pick are left out, so that they don't replace the owner's own.
 */
export function themeSettingsOf(light: SchemeSettings, dark: SchemeSettings): Partial<ThemeSettingValues> {
  const settings = {} as ThemeSettingValues;
  const take = (theme: Record<string, unknown>, key: string, name: ThemeSettingKey) => {
    const setting: Setting<unknown> = themeSettings[name];
    Object.assign(settings, { [name]: canHold(setting, theme[key]) ? theme[key] : setting.default });
  };
  eachSetting(dark, schemeEntries, 'dark', take);
  eachSetting(light, schemeEntries, 'light', take);
  const sides = (['light', 'dark'] as const).filter((side) => !hasOwnColors(settings, side));
  const notPicked = new Set<string>(sides.flatMap((side) => Object.values(ownColorSettings[side])));
  return Object.fromEntries(Object.entries(settings).filter(([name]) => !notPicked.has(name)));
}

/**
 * Writes theme settings into a copy of `before`, the stored light or dark theme. Unchanged choices keep the names under
 * which they are stored there.
 */
export function schemeWith(
  settings: Readonly<ThemeSettingValues>,
  side: Brightness,
  before: SchemeSettings | null,
): SchemeSettings {
  const type = schemeSettings[side];
  const theme = before ? type.copy(before) : type.make();
  theme.keyColors = settings.useKeyColors ? (theme.keyColors ?? type.fields.keyColors!.read({})) : null;
  eachSetting(theme, schemeEntries, side, (part, key, setting) => {
    if (part[key] !== settings[setting]) part[key] = settings[setting];
  });
  return theme;
}
