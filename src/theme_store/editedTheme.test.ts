import { expect, test } from 'vitest';
import { SavedDocument } from '../model/documents/SavedDocument';
import { jsonText } from '../model/json';
import { schemeSettings } from '../model/theme/schemeSettings';
import { type Setting, type ThemeSettingValues, themeSettingKeys, themeSettings } from '../theming/settings';
import { applyShopTheme, applyTheme, type DesignThemes, editedTheme, themesOf } from './editedTheme';
import { isEditorSetting } from './editorSettings';
import defaultDark from './samples/defaultDarkTheme.json?raw';
import defaultLight from './samples/defaultLightTheme.json?raw';
import { ThemeSettingsStore } from './ThemeSettingsStore';
import { themeDocument } from './themeDocument';

const textOf = ({ flexLight, flexDark }: DesignThemes) => ({
  light: jsonText(schemeSettings.light.write(flexLight!)),
  dark: jsonText(schemeSettings.dark.write(flexDark!)),
});
const onOneLine = (json: string) => json.replace(/\n\s*/g, '').replace(/": /g, '":');

/** The design after it was saved to the site and loaded again. */
function reload(design: DesignThemes): DesignThemes {
  const { light, dark } = textOf(design);
  return {
    flexLight: schemeSettings.light.read(JSON.parse(light)),
    flexDark: schemeSettings.dark.read(JSON.parse(dark)),
  };
}

function another({ kind, default: value, members, listLength }: Setting<unknown>): unknown {
  switch (kind) {
    case 'flag':
      return !value;
    case 'integer':
      return listLength ? ((value as number) + 1) % listLength : ((value as number | null) ?? 0) + 3;
    case 'real':
      return value === null ? 3 : 0.25;
    case 'color':
      return 0x80123456;
    case 'text':
      return 'Open Sans';
    case 'member':
      return members!.find((member) => member !== value && member !== members![0]);
  }
}

const changed = Object.fromEntries(
  Object.entries<Setting<unknown>>(themeSettings).map(([key, setting]) => [key, another(setting)]),
) as Partial<ThemeSettingValues>;

/** Another device's store after it has loaded a theme that was edited here. */
function elsewhere(settings: Partial<ThemeSettingValues>, own: Partial<ThemeSettingValues> = {}): ThemeSettingsStore {
  const here = new ThemeSettingsStore();
  here.setAll(settings);
  const there = new ThemeSettingsStore();
  there.setAll(own);
  applyTheme(there, reload(editedTheme(here)));
  return there;
}

test('the default theme is saved to the letter', () => {
  const { light, dark } = textOf(editedTheme(new ThemeSettingsStore()));
  // Compares key by key, so that a failure names the keys that differ.
  const keysOf = (json: string) => json.split(/,(?=")/);
  expect(keysOf(light)).toEqual(keysOf(onOneLine(defaultLight)));
  expect(keysOf(dark)).toEqual(keysOf(onOneLine(defaultDark)));
});

test.each([
  [0, 'an example'],
  [41, 'a built-in scheme'],
  [55, "the owner's own colours"],
])('scheme %i, %s: another device saves the theme that it was given', (schemeIndex) => {
  const first = new ThemeSettingsStore();
  first.setAll({ ...changed, schemeIndex });
  const design = reload(editedTheme(first));
  const second = new ThemeSettingsStore();
  applyTheme(second, design);
  expect(textOf(editedTheme(second))).toEqual(textOf(design));
});

test.each<[Partial<ThemeSettingValues>, string]>([
  [{ schemeIndex: 0, useToDarkMethod: false }, 'an example'],
  [{ schemeIndex: 41, darkMethodLevel: 33 }, 'dark colours worked out from those of a built-in scheme'],
  [{ schemeIndex: 55, useKeyColors: false, darkMethodLevel: 7 }, 'dark colours worked out from the owner’s'],
  [{ schemeIndex: 55, useToDarkMethod: false }, 'the owner’s own colours'],
])('a design looks without a store as it does once it was taken over and saved: %o, %s', (settings) => {
  const design = reload(editedTheme(Object.assign(new ThemeSettingsStore(), { ...changed, ...settings })));
  const owner = new ThemeSettingsStore();
  applyTheme(owner, design);
  const customer = new ThemeSettingsStore();
  applyTheme(customer, reload(editedTheme(owner)));
  for (const brightness of ['light', 'dark'] as const) {
    expect(themesOf(design)!.theme(brightness)).toEqual(customer.theme(brightness));
  }
});

test('a theme comes back with every setting but those that belong to the editor, or that designs have no place for', () => {
  const theme = { ...changed, schemeIndex: 55 };
  const there = elsewhere(theme);
  const lost = themeSettingKeys.filter((key) => there[key] !== theme[key] && !isEditorSetting(key));
  expect(lost).toEqual([
    // `usedScheme` follows from `schemeIndex`.
    'usedScheme',
    // Settings that designs can't store. The device keeps them for the shop's theme.
    'usedColors',
    'useDarkColorsForSeed',
    // `darkMethodLevel` is deduced from computed dark colours, but this theme has the owner's own dark colours.
    'toDarkSwapPrimaryAndContainer',
    'darkMethodLevel',
    'onMainsUseBWLight',
    'onMainsUseBWDark',
    'onSurfacesUseBWLight',
    'onSurfacesUseBWDark',
    'bottomAppBarElevationLight',
    'bottomAppBarElevationDark',
    'sysNavBarStyle',
    'sysSysNavBarOpacity',
    'useSysNavDivider',
    // Designs store one padding for all four sides of a menu.
    'menuPaddingEnd',
    'menuPaddingTop',
    'menuPaddingBottom',
    'navBarSelectedItemSchemeColor',
    'navBarSelectedLabelSchemeColor',
    'surfaceTintLight',
    'surfaceTintDark',
    // Settings of the preview, not of the theme.
    'previewPlatform',
    'mockIsWeb',
  ]);
});

const red = 0xffff0000;
const keys: Partial<ThemeSettingValues> = { useKeyColors: true, schemeIndex: 55 };

test.each<[theme: Partial<ThemeSettingValues>, own: Partial<ThemeSettingValues>, shown: object, string]>([
  [{ schemeIndex: 41 }, { primaryLight: red }, { schemeIndex: 41, primaryLight: red }, 'a built-in scheme'],
  [{ schemeIndex: 55, primaryLight: 0xff00ff00 }, { primaryLight: red }, { primaryLight: 0xff00ff00 }, 'own colours'],
  [
    { schemeIndex: 55, useToDarkMethod: true, primaryDark: 0xff00ff00 },
    { primaryDark: red },
    { primaryDark: red },
    'dark colours worked out from the light ones',
  ],
  [
    { ...keys, useToDarkMethod: true, primaryDark: red },
    {},
    { primaryDark: red },
    'seeded dark colours are the owner’s',
  ],
  [
    { blendLevel: 5, blendLevelDark: 5, blendOnLevel: 5, blendOnLevelDark: 5 },
    {},
    { blendLevelDark: 5, blendOnLevelDark: 5 },
    'the same in the dark, by choice',
  ],
])('%o, opened where %o was edited, shows %o: %s', (theme, own, shown) =>
  expect(elsewhere(theme, own)).toMatchObject(shown),
);

test('an older design, whose dark theme holds light values, is shown as customers see it, and changed by the owner alone', () => {
  const text = textOf(editedTheme(new ThemeSettingsStore()));
  const older = { blendLevel: 7, subThemesData: { blendOnLevel: 4 } };
  const store = new ThemeSettingsStore();
  const document = new SavedDocument(themeDocument(store));
  document.receive({ flexLight: JSON.parse(text.light), flexDark: { ...JSON.parse(text.dark), ...older } }, 0);
  expect(store).toMatchObject({ blendLevelDark: 7, blendOnLevelDark: 4 });
  document.detectChanges();
  expect(document.isDirty).toBe(false);
  store.blendOnLevelDark = 20;
  document.detectChanges();
  expect(document.isDirty).toBe(true);
});

test('received names stay as they came, as long as they mean what the owner wants', () => {
  const { light, dark } = textOf(editedTheme(new ThemeSettingsStore()));
  const foreign = {
    ...JSON.parse(light),
    tabBarStyle: 'TheirTabs.newest',
    subThemesData: { fabSchemeColor: 'Theirs.primary', cardRadius: 4, chipSchemeColor: 'Theirs.primary' },
  };
  const design = {
    flexLight: schemeSettings.light.read(foreign),
    flexDark: schemeSettings.dark.read(JSON.parse(dark)),
  };
  const store = new ThemeSettingsStore();
  applyTheme(store, design);
  store.chipSchemeColor = 'error';
  expect(JSON.parse(textOf(editedTheme(store, design)).light)).toMatchObject({
    tabBarStyle: 'TheirTabs.newest',
    subThemesData: { fabSchemeColor: 'Theirs.primary', cardRadius: 4, chipSchemeColor: 'Theirs.error' },
  });
});

test('key colours that a design says nothing about stay as the owner left them', () => {
  const store = new ThemeSettingsStore();
  const design = editedTheme(store);
  store.useSecondary = true;
  applyTheme(store, design);
  expect(store.useSecondary).toBe(true);
});

test('a shop without a theme begins with the default one, whatever was edited or shown before', () => {
  const store = new ThemeSettingsStore();
  const fresh = textOf(editedTheme(store));
  store.blendLevel = 12;
  const other = new ThemeSettingsStore();
  other.setAll(changed);
  applyShopTheme(store, editedTheme(other));
  applyShopTheme(store, { flexLight: null, flexDark: null });
  expect(textOf(editedTheme(store))).toEqual(fresh);
});
