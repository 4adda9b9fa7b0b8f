import { computed, createAtom, type IAtom, runInAction } from 'mobx';
import { buildTheme } from '../theming/buildTheme';
import { type ThemeSettingKey, type ThemeSettingValues, themeSettingKeys, themeSettings } from '../theming/settings';
import type { Brightness, Theme } from '../toolkit/theme/Theme';
import { ThemeSettingsBox } from './ThemeSettingsBox';

const SettingFields = class {} as new () => ThemeSettingValues;

/**
 * The theme that the owner designs. `store.blendLevel` reads a setting, and the view that reads it redraws with that
 * setting only; to assign or `set` one also keeps it on the device.
 */
export class ThemeSettingsStore extends SettingFields {
  private readonly values: ThemeSettingValues;
  private readonly atoms: Partial<Record<ThemeSettingKey, IAtom>> = {};

  static {
    for (const key of themeSettingKeys) {
      Object.defineProperty(ThemeSettingsStore.prototype, key, {
        get(this: ThemeSettingsStore) {
          return this.read(key);
        },
        set(this: ThemeSettingsStore, value: ThemeSettingValues[typeof key]) {
          this.set(key, value);
        },
      });
    }
  }

  private readonly themes = {
    light: computed(() => buildTheme(this, 'light', this.fontFamily)),
    dark: computed(() => buildTheme(this, 'dark', this.fontFamily)),
  };

  constructor(private readonly box = new ThemeSettingsBox()) {
    super();
    this.values = { ...box.saved };
  }

  /** The theme that the settings give. An observer gets a new one when a setting changes that this theme is made of. */
  theme(brightness: Brightness): Theme {
    return this.themes[brightness].get();
  }

  /** No value leaves a setting that can't be unset as it is. */
  set<Key extends ThemeSettingKey>(key: Key, value: ThemeSettingValues[Key] | null | undefined): void {
    if (value == null && !themeSettings[key].nullable) return;
    const wanted = (value ?? null) as ThemeSettingValues[Key];
    this.show(key, wanted);
    if (!themeSettings[key].passing) this.box.save(key, wanted);
  }

  /** Several settings at once: no view draws a state in between. */
  setAll(values: Partial<ThemeSettingValues>): void {
    runInAction(() => eachOf(values, (key, value) => this.set(key, value)));
  }

  /** Shows a design's theme in the editor and its previews. The device keeps the owner's own, and the next start brings it back. */
  showAll(values: Partial<ThemeSettingValues>): void {
    runInAction(() => eachOf(values, (key, value) => this.show(key, value)));
  }

  /** Shows what the device keeps: the owner's own theme. */
  showOwn(): void {
    this.showAll(this.box.saved);
  }

  private read<Key extends ThemeSettingKey>(key: Key): ThemeSettingValues[Key] {
    this.atoms[key] ??= createAtom(key);
    this.atoms[key].reportObserved();
    return this.values[key];
  }

  private show<Key extends ThemeSettingKey>(key: Key, value: ThemeSettingValues[Key]): void {
    if (value === this.values[key]) return;
    this.values[key] = value;
    this.atoms[key]?.reportChanged();
  }
}

function eachOf(
  values: Partial<ThemeSettingValues>,
  visit: <Key extends ThemeSettingKey>(key: Key, value: ThemeSettingValues[Key]) => void,
): void {
  for (const key of Object.keys(values) as ThemeSettingKey[]) visit(key, values[key]!);
}
