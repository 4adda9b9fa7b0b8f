import type { DBSchema, IDBPDatabase } from 'idb';
import { openStorage, type UseStorage } from '../platform/openStorage';
import {
  canHold,
  defaultThemeSettings,
  type Setting,
  type ThemeSettingKey,
  type ThemeSettingValues,
  themeSettings,
} from '../theming/settings';
import { FIRST_PANEL, isEditorSetting } from './editorSettings';

/** Colours are stored as 32-bit numbers, values from a list as their index. */
type StoredValue = boolean | number | string | null;
type StoredTheme = Record<string, StoredValue>;

interface StorageSchema extends DBSchema {
  /** Holds single settings, and the whole theme of each design. Only the keys of designs contain a space. */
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

/** Stores theme settings on this device, and the theme of each design. Errors are logged, never thrown. */
export class ThemeSettingsStorage {
  /** The last value of each setting, whichever design was open. */
  readonly saved = defaultThemeSettings();
  /** Why this device can't store settings; undefined if it can. */
  problem?: string;

  private use?: UseStorage<StorageSchema>;
  private readonly themes = new Map<string, StoredTheme>();
  private readonly pendingWrites = new Map<string, StoredValue | StoredTheme>();
  private writing = false;

  static async open(name = 'flex_scheme_box_5'): Promise<ThemeSettingsStorage> {
    const storage = new ThemeSettingsStorage();
    // `save` skips unchanged values, so this must be the panel in which the editor really opens.
    storage.saved.viewIndex = FIRST_PANEL;
    try {
      const use = await openStorage<StorageSchema>(name, (database) => database.createObjectStore('settings'));
      await use((database) => storage.load(database));
      storage.use = use;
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
    // `design` is empty for a page's own theme, which is saved with the page.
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

  themeOf(design: string): Partial<ThemeSettingValues> {
    const theme = this.themes.get(design);
    if (theme) return read(theme);
    // A theme that was made before any shop was connected goes to the first one.
    return this.themes.size === 0 ? this.saved : {};
  }

  /** Keeps the themes of a site and of its vendors under the site's new key. */
  move(site: string, next: string): void {
    for (const [design, theme] of [...this.themes]) {
      if (!design.startsWith(`${site} `)) continue;
      const moved = next + design.slice(site.length);
      this.themes.set(moved, theme);
      this.pendingWrites.set(moved, theme);
    }
    void this.scheduleFlush();
    this.forget(site);
  }

  /** Deletes the stored themes of a site and of its vendors. */
  forget(site: string): void {
    for (const design of this.themes.keys()) {
      if (!design.startsWith(`${site} `)) continue;
      this.themes.delete(design);
      this.pendingWrites.delete(design);
    }
    const allOfSite = () => IDBKeyRange.bound(`${site} `, `${site} \uffff`);
    this.use?.((database) => database.delete('settings', allOfSite())).catch(console.error);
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
   * Writes the newest values together, one transaction at a time. With a transaction for each change, a slider's last
   * value gets lost when the page closes.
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
    if (entries.length === 0) return;
    try {
      await this.use?.(async (database) => {
        const transaction = database.transaction('settings', 'readwrite');
        const puts = entries.map(([key, value]) => transaction.store.put(value, key));
        // Without `commit` the transaction would wait for the page, which may be closing.
        transaction.commit();
        await Promise.all([...puts, transaction.done]);
      });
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
