import { themeModeChoices } from '../../theming/enumerations';
import { alwaysOn, color, type Field, memberOf, number, optional, orBlank } from '../fields';
import { type RecordOf, record } from '../record';
import { typeWords } from '../typeWords';
import { type LegacyTheme, legacyTheme } from './legacyTheme';
import { BLACK, BLUE, WHITE } from './material2Colors';
import { schemeSettings } from './schemeSettings';

const withoutTheme = (missing: object): Field<LegacyTheme> => ({
  ...legacyTheme,
  read: (stored) => legacyTheme.read(stored ?? missing),
});

const olderThemes = {
  light: withoutTheme({ primaryColor: BLUE, primarySwatch: BLUE.toString(16) }),
  dark: withoutTheme({
    brightness: `${typeWords.brightness}.dark`,
    primaryColor: 0xff212121,
    primarySwatch: BLUE.toString(16),
  }),
};

/** The light and the dark theme from the theme editor. Null if the design has none. */
const editorThemes = {
  flexLight: optional(schemeSettings.light),
  flexDark: optional(schemeSettings.dark),
};

const elevatedButtonSettings = record('ElevatedButtonSettings', {
  primary: orBlank(color(BLUE)),
  onPrimary: orBlank(color(WHITE)),
  shadowColor: orBlank(color(BLACK)),
  elevation: orBlank(number(1)),
  minWidth: orBlank(number(300)),
  minHeight: orBlank(number(48)),
  borderRadius: orBlank(number(1)),
  padding: orBlank(number(1)),
});

/** The theme of the side menu or of the account page. */
export const menuTheme = record('MenuTheme', olderThemes);
export interface MenuTheme extends RecordOf<typeof menuTheme> {}

/** A page's own theme, which replaces the shop's theme there. */
export const pageTheme = record('PageTheme', editorThemes);
export interface PageTheme extends RecordOf<typeof pageTheme> {}

export const designTheme = record('DesignTheme', {
  ...olderThemes,
  elevatedButtonTheme: elevatedButtonSettings,
  elevatedButtonThemeDark: elevatedButtonSettings,
  themeMode: memberOf(typeWords.themeMode, themeModeChoices),
  ...editorThemes,
  useFlexTheme: alwaysOn,
});
export interface DesignTheme extends RecordOf<typeof designTheme> {}
