import { type DBSchema, type IDBPDatabase, openDB } from 'idb';
import {
  canHold,
  defaultThemeSettings,
  type Setting,
  type ThemeSettingKey,
  type ThemeSettingValues,
  themeSettings,
} from '../theming/settings';
import { FIRST_PANEL, isEditorSetting } from './editorSettings';

/** A member of a choice is kept as its index, a colour as its 32 bits. */
type StoredValue = boolean | number | string | null;
type StoredTheme = Record<string, StoredValue>;

interface StorageSchema extends DBSchema {
  /** Besides the settings, the whole theme of each design. A design's name has a space in it, a setting's has none. */
  settings: { key: string; value: StoredValue | StoredTheme };
}

function toStored({ members }: Setting<unknown>, value: unknown): StoredValue {
  return members && value !== null ? members.indexOf(value as string) : (value as StoredValue);
}

function fromStored({ kind, members }: Setting<unknown>, kept: StoredValue): unknown {
  if (typeof kept !== 'number') return kept;
  if (kind === 'color') return kept >>> 0;
  return members ? members[kept] : kept;
}

/**
 * The theme settings on this device, each under its own key as it was set last, and the theme of each design for itself.
 * No failure reaches the caller: the theme goes on in memory.
 */
export class ThemeSettingsStorage {
  /** Each setting as it was set last, in whatever design. */
  readonly saved = defaultThemeSettings();
  /** Why nothing can be kept, where the device refuses storage. */
  problem?: string;

  private database?: IDBPDatabase<StorageSchema>;
  private readonly themes = new Map<string, StoredTheme>();
  private readonly pendingWrites = new Map<string, StoredValue | StoredTheme>();
  private writing = false;

  static async open(name = 'flex_scheme_box_5'): Promise<ThemeSettingsStorage> {
    const storage = new ThemeSettingsStorage();
    // Unlike the default, so that the choice of the default one is kept.
    storage.saved.viewIndex = FIRST_PANEL;
    try {
      storage.database = await openDB<StorageSchema>(name, 1, {
        upgrade: (database) => void database.createObjectStore('settings'),
      });
      await storage.load(storage.database);
      addEventListener('pagehide', () => storage.flush());
    } catch (error) {
      storage.problem = String(error);
      console.error(`Theme settings box: it can't be opened, so changes last until the page closes. ${error}`);
    }
    return storage;
  }

  save<Key extends ThemeSettingKey>(key: Key, value: ThemeSettingValues[Key], design: string): void {
    const kept = toStored(themeSettings[key], value);
    if (value !== this.saved[key]) {
      this.saved[key] = value;
      this.pendingWrites.set(key, kept);
    }
    // A page's own theme comes with the page.
    if (design && !isEditorSetting(key)) this.saveTheme(design, key, kept);
    this.scheduleFlush();
  }

  private saveTheme(design: string, key: string, kept: StoredValue) {
    const theme = this.themes.get(design) ?? {};
    if (theme[key] === kept) return;
    theme[key] = kept;
    this.themes.set(design, theme);
    this.pendingWrites.set(design, theme);
  }

  /** What the device remembers of a design's theme. */
  themeOf(design: string): Partial<ThemeSettingValues> {
    const theme = this.themes.get(design);
    if (theme) return read(theme);
    // Earlier versions kept one theme, whosever it was: it stays with the design that is opened first.
    return this.themes.size === 0 ? this.saved : {};
  }

  /** The site's own theme, and those of its vendors. */
  forget(site: string): void {
    for (const design of this.themes.keys()) {
      if (!design.startsWith(`${site} `)) continue;
      this.themes.delete(design);
      this.pendingWrites.delete(design);
    }
    this.database?.delete('settings', IDBKeyRange.bound(`${site} `, `${site} \uffff`)).catch(console.error);
  }

  private async load(database: IDBPDatabase<StorageSchema>): Promise<void> {
    const { store } = database.transaction('settings');
    const [keys, values] = await Promise.all([store.getAllKeys(), store.getAll()]);
    const settings: StoredTheme = {};
    for (const [index, key] of keys.entries()) {
      if (key.includes(' ')) this.themes.set(key, values[index] as StoredTheme);
      else settings[key] = values[index] as StoredValue;
    }
    Object.assign(this.saved, read(settings));
  }

  /**
   * One transaction at a time, in which the newest values go together. With one for each change, a slider's last value
   * gets lost when the page closes.
   */
  private async scheduleFlush(): Promise<void> {
    if (this.writing) return;
    this.writing = true;
    while (this.pendingWrites.size > 0) await this.flush();
    this.writing = false;
  }

  private async flush(): Promise<void> {
    const entries = [...this.pendingWrites];
    this.pendingWrites.clear();
    if (!this.database || entries.length === 0) return;
    try {
      const transaction = this.database.transaction('settings', 'readwrite');
      const puts = entries.map(([key, value]) => transaction.store.put(value, key));
      // Without this it would wait for a page that may be gone.
      transaction.commit();
      await Promise.all([...puts, transaction.done]);
    } catch (error) {
      for (const [key, value] of entries) report('save (put)', error, key, 'Save value .........', value);
    }
  }
}

function read(found: StoredTheme): Partial<ThemeSettingValues> {
  const settings: Record<string, unknown> = {};
  for (const [key, setting] of Object.entries<Setting<unknown>>(themeSettings)) {
    const kept = found[key];
    if (kept === undefined) continue;
    const value = fromStored(setting, kept);
    if (canHold(setting, value)) settings[key] = value;
    else report('load (get)', `${kept} is no value of this setting`, key, 'defaultValue .......', setting.default);
  }
  return settings;
}

function report(step: string, error: unknown, key: string, label: string, value: unknown): void {
  console.error(
    [
      `Theme settings box ${step} ERROR`,
      ` Error message ...... : ${error}`,
      ` Store key .......... : ${key}`,
      ` ${label} : ${value}`,
    ].join('\n'),
  );
}
