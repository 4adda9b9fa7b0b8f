import { computed, createAtom, type IAtom, runInAction } from 'mobx';
import { noteAssignment } from '../model/assignments';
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

/** Default values of the settings that belong to a theme and not to the editor. */
const defaultTheme = () =>
  Object.fromEntries(
    Object.entries(defaultThemeSettings()).filter(([key]) => !isEditorSetting(key as ThemeSettingKey)),
  );

/**
 * The theme that is being edited. A view redraws only for settings that it reads, as in `store.blendLevel`. Assigned
 * values are also stored on this device.
 */
export class ThemeSettingsStore extends SettingFields {
  /** The site and the vendor whose theme this is. Empty for a theme that this device doesn't store. */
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

  /** The theme that the settings give. Observers get a new one only when a setting changes that the theme uses. */
  theme(brightness: Brightness): Theme {
    return this.themes[brightness].get();
  }

  /** Switches to the theme that this device has stored for another design, or to the default theme. */
  openDesign(design: string): void {
    if (design === this.design) return;
    this.design = design;
    this.setAll({ ...defaultTheme(), ...this.storage.themeOf(design) });
  }

  move(site: string, next: string): void {
    this.storage.move(site, next);
  }

  forget(site: string): void {
    this.storage.forget(site);
  }

  /** Null and undefined unset a setting. A setting that can't be unset keeps its value. */
  set<Key extends ThemeSettingKey>(key: Key, value: ThemeSettingValues[Key] | null | undefined): void {
    if (value == null && !themeSettings[key].nullable) return;
    const wanted = (value ?? null) as ThemeSettingValues[Key];
    if (!themeSettings[key].transient) this.storage.save(key, wanted, this.design);
    if (wanted === this.values[key]) return;
    noteAssignment(this, key);
    this.values[key] = wanted;
    this.atoms[key]?.reportChanged();
  }

  /** Changes several settings at once, so that no view draws a state in between. */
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
