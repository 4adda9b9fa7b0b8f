import { computed, createAtom, type IAtom, runInAction } from 'mobx';
import { buildTheme } from '../theming/buildTheme';
import {
  defaultThemeSettings,
  type ThemeSettingKey,
  type ThemeSettingValues,
  themeSettingKeys,
  themeSettings,
} from '../theming/settings';
import type { Brightness, Theme } from '../toolkit/theme/Theme';
import { isEditorSetting } from './editorSettings';
import { ThemeSettingsStorage } from './ThemeSettingsStorage';

const SettingFields = class {} as new () => ThemeSettingValues;

/** All but what belongs to the editor. */
const defaultTheme = () =>
  Object.fromEntries(
    Object.entries(defaultThemeSettings()).filter(([key]) => !isEditorSetting(key as ThemeSettingKey)),
  );

/**
 * The theme that the owner designs. `store.blendLevel` reads a setting, and the view that reads it redraws with that
 * setting only; to assign or `set` one also keeps it on the device, with the design that is open.
 */
export class ThemeSettingsStore extends SettingFields {
  /** Whose theme it is: a site's, or that of a vendor there. */
  design = '';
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

  constructor(private readonly storage = new ThemeSettingsStorage()) {
    super();
    this.values = { ...storage.saved };
  }

  /** The theme that the settings give. An observer gets a new one when a setting changes that this theme is made of. */
  theme(brightness: Brightness): Theme {
    return this.themes[brightness].get();
  }

  /** Goes over to another design, whose theme is as this device last had it. At first it is the default one. */
  openDesign(design: string): void {
    if (design === this.design) return;
    this.design = design;
    this.setAll({ ...defaultTheme(), ...this.storage.themeOf(design) });
  }

  forget(site: string): void {
    this.storage.forget(site);
  }

  /** No value leaves a setting that can't be unset as it is. */
  set<Key extends ThemeSettingKey>(key: Key, value: ThemeSettingValues[Key] | null | undefined): void {
    if (value == null && !themeSettings[key].nullable) return;
    const wanted = (value ?? null) as ThemeSettingValues[Key];
    if (!themeSettings[key].passing) this.storage.save(key, wanted, this.design);
    if (wanted === this.values[key]) return;
    this.values[key] = wanted;
    this.atoms[key]?.reportChanged();
  }

  /** Several settings at once: no view draws a state in between. */
  setAll(values: Partial<ThemeSettingValues>): void {
    runInAction(() => {
      for (const key of Object.keys(values) as ThemeSettingKey[]) this.set(key, values[key]);
    });
  }

  private read<Key extends ThemeSettingKey>(key: Key): ThemeSettingValues[Key] {
    this.atoms[key] ??= createAtom(key);
    this.atoms[key].reportObserved();
    return this.values[key];
  }
}
