import { expect, test } from 'vitest';
import { jsonText } from '../model/json';
import { schemeSettings } from '../model/theme/schemeSettings';
import { type Setting, type ThemeSettingValues, themeSettings } from '../theming/settings';
import { type DesignThemes, editedTheme, showShopTheme, showTheme } from './editedTheme';
import defaultDark from './samples/defaultDarkTheme.json?raw';
import defaultLight from './samples/defaultLightTheme.json?raw';
import { ThemeSettingsStore } from './ThemeSettingsStore';

const textOf = ({ flexLight, flexDark }: DesignThemes) => ({
  light: jsonText(schemeSettings.light.write(flexLight!)),
  dark: jsonText(schemeSettings.dark.write(flexDark!)),
});
const onOneLine = (json: string) => json.replace(/\n\s*/g, '').replace(/": /g, '":');

/** The design as it comes back from the site. */
function reload(design: DesignThemes): DesignThemes {
  const { light, dark } = textOf(design);
  return {
    flexLight: schemeSettings.light.read(JSON.parse(light)),
    flexDark: schemeSettings.dark.read(JSON.parse(dark)),
  };
}

function another({ kind, default: value, members, places }: Setting<unknown>): unknown {
  switch (kind) {
    case 'flag':
      return !value;
    case 'integer':
      return places ? ((value as number) + 1) % places : ((value as number | null) ?? 0) + 3;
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

/** Every setting changed, but for two that designs have no place for and that would change the dark colours. */
const changed = Object.fromEntries(
  Object.entries<Setting<unknown>>(themeSettings)
    .filter(([key]) => key !== 'darkMethodLevel' && key !== 'toDarkSwapPrimaryAndContainer')
    .map(([key, setting]) => [key, another(setting)]),
) as Partial<ThemeSettingValues>;

test('the default theme is saved to the letter', () => {
  expect(textOf(editedTheme(new ThemeSettingsStore()))).toEqual({
    light: onOneLine(defaultLight),
    dark: onOneLine(defaultDark),
  });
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
  showTheme(second, design);
  expect(textOf(editedTheme(second))).toEqual(textOf(design));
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
  showTheme(store, design);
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
  showTheme(store, design);
  expect(store.useSecondary).toBe(true);
});

test("a shop without a theme begins with the owner's own, not with that of the shop before", () => {
  const store = new ThemeSettingsStore();
  store.blendLevel = 12;
  const own = textOf(editedTheme(store));
  const other = new ThemeSettingsStore();
  other.setAll(changed);
  showShopTheme(store, editedTheme(other));
  showShopTheme(store, { flexLight: null, flexDark: null });
  expect(textOf(editedTheme(store))).toEqual(own);
});
