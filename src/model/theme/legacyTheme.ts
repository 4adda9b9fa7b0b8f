import { brightness } from '../brightness';
import { colorToHexString } from '../color';
import { color, type Field, ignored, isBlankValue, number, optional, orBlank, orUnder } from '../fields';
import { type Json, jsonText, type StoredMap } from '../json';
import { type RecordOf, record } from '../record';
import { alwaysNull, legacyTextStyle } from '../textStyles';
import {
  BLACK,
  BLUE,
  inkOn,
  isDark,
  type OpenColor,
  openColor,
  openColorScheme,
  storedColor,
  WHITE,
} from './material2Colors';
import { storedFontName } from './storedFontName';

/** Works out a missing value from the rest of the stored theme. */
const otherwise = <Value>(field: Field<Value>, missing: (theme: StoredMap) => unknown): Field<Value> => ({
  ...field,
  read: (stored, theme = {}) => field.read(isBlankValue(stored) ? missing(theme) : stored, theme),
});

const legacyColorScheme = record('LegacyColorScheme', {
  primaryVariant: ignored,
  secondaryVariant: ignored,
  primary: color(0xff6200ee),
  onPrimary: color(WHITE),
  primaryContainer: orUnder('primaryVariant', color(0xff3700b3)),
  secondary: color(0xff03dac6),
  onSecondary: color(BLACK),
  secondaryContainer: orUnder('secondaryVariant', color(0xff018786)),
  tertiary: orUnder('secondary', color(0xff03dac6)),
  onTertiary: orUnder('onSecondary', color(BLACK)),
  tertiaryContainer: orUnder('tertiary', orUnder('secondary', color(0xff03dac6))),
  background: color(WHITE),
  onBackground: color(BLACK),
  surface: color(WHITE),
  onSurface: color(BLACK),
  error: color(0xffb00020),
  onError: color(WHITE),
  errorContainer: color(0xffb00020),
  brightness,
});

const decimalText = (missing: number): Field<number | null> =>
  orBlank(optional({ ...number(missing), write: (value) => jsonText(number(0).write(value)!) }));

const legacyIconTheme = record('LegacyIconTheme', {
  color: orBlank(color(BLACK)),
  opacity: decimalText(1),
  size: decimalText(24),
});

const ownColor = orBlank(optional(color(0)));

const legacyAppBarTheme = record('LegacyAppBarTheme', {
  color: ownColor,
  elevation: orBlank(optional(number(0))),
  // The status bar's style is worked out from the app bar's colour when the theme is written.
  systemOverlayStyle: alwaysNull,
  iconTheme: orBlank(optional(legacyIconTheme)),
  titleTextStyle: orBlank(optional(legacyTextStyle)),
});

const legacyBottomNavigationTheme = record('LegacyBottomNavigationTheme', {
  backgroundColor: orBlank(color(WHITE)),
  selectedItemColor: orBlank(color(BLUE)),
  unselectedItemColor: orBlank(color(0x8a000000)),
  elevation: orBlank(number(0)),
});

const role = (name: OpenColor) => otherwise(color(0), (theme) => openColor(name, theme));

const described = record('LegacyTheme', {
  primarySwatch: ignored,
  buttonColor: ignored,
  brightness,
  primaryColor: orBlank(color(WHITE)),
  primaryColorLight: role('primaryColorLight'),
  primaryColorDark: role('primaryColorDark'),
  canvasColor: role('canvasColor'),
  shadowColor: role('shadowColor'),
  scaffoldBackgroundColor: role('scaffoldBackgroundColor'),
  bottomAppBarColor: role('bottomAppBarColor'),
  cardColor: role('cardColor'),
  dividerColor: role('dividerColor'),
  focusColor: role('focusColor'),
  highlightColor: role('highlightColor'),
  splashColor: role('splashColor'),
  selectedRowColor: role('selectedRowColor'),
  unselectedWidgetColor: role('unselectedWidgetColor'),
  disabledColor: role('disabledColor'),
  secondaryHeaderColor: role('secondaryHeaderColor'),
  backgroundColor: role('backgroundColor'),
  dialogBackgroundColor: role('dialogBackgroundColor'),
  indicatorColor: role('indicatorColor'),
  hintColor: role('hintColor'),
  errorColor: role('errorColor'),
  toggleableActiveColor: role('toggleableActiveColor'),
  fontFamily: orBlank(optional(storedFontName)),
  appBarTheme: orBlank(legacyAppBarTheme),
  primaryIconTheme: otherwise(legacyIconTheme, ({ primaryColor }) => ({
    color: inkOn(storedColor(primaryColor, WHITE)),
  })),
  bottomNavigationBarTheme: orBlank(optional(legacyBottomNavigationTheme)),
  navigationBarTheme: orBlank(
    record('LegacyNavigationBarTheme', { backgroundColor: ownColor, indicatorColor: ownColor }),
  ),
  tabBarTheme: orBlank(record('LegacyTabBarTheme', { labelColor: ownColor, unselectedLabelColor: ownColor })),
  elevatedButtonTheme: otherwise(
    record('LegacyButtonTheme', { primary: orBlank(color(BLUE)), onPrimary: color(WHITE) }),
    ({ buttonColor }) => ({ primary: buttonColor, onPrimary: inkOn(storedColor(buttonColor, BLUE)) }),
  ),
  colorScheme: otherwise(legacyColorScheme, openColorScheme),
});

/** The older format of a theme, with which the shop's app still draws menus and the account page. */
export const legacyTheme: typeof described = {
  ...described,
  /** If the app bar has no colour of its own, saves write the theme's primary colour there. */
  write(theme) {
    const appBar = theme.appBarTheme.color ?? theme.primaryColor;
    const statusBarBrightness = brightness.write(brightness.keep!(isDark(appBar) ? 'dark' : 'light'))!;
    const appBarTheme: { [key: string]: Json } = {
      ...legacyAppBarTheme.write(theme.appBarTheme),
      color: colorToHexString(appBar),
      systemOverlayStyle: { statusBarBrightness },
    };
    return { ...described.write(theme), appBarTheme };
  },
};
export interface LegacyTheme extends RecordOf<typeof legacyTheme> {}
