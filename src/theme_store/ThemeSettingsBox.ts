import { type DBSchema, type IDBPDatabase, openDB } from 'idb';
import {
  canHold,
  defaultThemeSettings,
  type Setting,
  type ThemeSettingKey,
  type ThemeSettingValues,
  themeSettings,
} from '../theming/settings';

/** A member of a choice is kept as its index, a colour as its 32 bits. */
type KeptValue = boolean | number | string | null;

interface BoxSchema extends DBSchema {
  settings: { key: string; value: KeptValue };
}

function toKept({ members }: Setting<unknown>, value: unknown): KeptValue {
  return members && value !== null ? members.indexOf(value as string) : (value as KeptValue);
}

function fromKept({ kind, members }: Setting<unknown>, kept: KeptValue): unknown {
  if (typeof kept !== 'number') return kept;
  if (kind === 'color') return kept >>> 0;
  return members ? members[kept] : kept;
}

/** The theme settings on this device, each under its own key. No failure reaches the caller: the theme goes on in memory. */
export class ThemeSettingsBox {
  /** What the next start will find. */
  readonly saved = defaultThemeSettings();
  /** Why nothing can be kept, where the device refuses storage. */
  problem?: string;

  private database?: IDBPDatabase<BoxSchema>;
  private readonly waiting = new Map<ThemeSettingKey, KeptValue>();
  private writing = false;

  static async open(name = 'flex_scheme_box_5'): Promise<ThemeSettingsBox> {
    const box = new ThemeSettingsBox();
    try {
      box.database = await openDB<BoxSchema>(name, 1, {
        upgrade: (database) => void database.createObjectStore('settings'),
      });
      await box.load(box.database);
      addEventListener('pagehide', () => box.writeWaiting());
    } catch (error) {
      box.problem = String(error);
      console.error(`Theme settings box: it can't be opened, so changes last until the page closes. ${error}`);
    }
    return box;
  }

  save<Key extends ThemeSettingKey>(key: Key, value: ThemeSettingValues[Key]): void {
    if (value === this.saved[key]) return;
    this.saved[key] = value;
    this.waiting.set(key, toKept(themeSettings[key], value));
    this.writeInTurn();
  }

  private async load(database: IDBPDatabase<BoxSchema>): Promise<void> {
    const { store } = database.transaction('settings');
    const [keys, values] = await Promise.all([store.getAllKeys(), store.getAll()]);
    const found = new Map(keys.map((key, index) => [key, values[index] as KeptValue]));
    for (const [key, setting] of Object.entries<Setting<unknown>>(themeSettings)) {
      const kept = found.get(key);
      if (kept === undefined) continue;
      const value = fromKept(setting, kept);
      if (canHold(setting, value)) Object.assign(this.saved, { [key]: value });
      else report('load (get)', `${kept} is no value of this setting`, key, 'defaultValue .......', setting.default);
    }
  }

  /**
   * One transaction at a time, in which the newest values go together. With one for each change, a slider's last value
   * gets lost when the page closes.
   */
  private async writeInTurn(): Promise<void> {
    if (this.writing) return;
    this.writing = true;
    while (this.waiting.size > 0) await this.writeWaiting();
    this.writing = false;
  }

  private async writeWaiting(): Promise<void> {
    const entries = [...this.waiting];
    this.waiting.clear();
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
