import { describe, expect, test } from 'vitest';
import { fontFamilies } from '../../catalogues/fonts/fontFamilies';
import { menuTheme } from './designTheme';
import { schemeSettings, themeSettingsOf } from './schemeSettings';
import { storedFontName } from './storedFontName';

const settingsFrom = (light: object, dark: object = {}) =>
  themeSettingsOf(schemeSettings.light.read(light), schemeSettings.dark.read(dark));

describe("a design's theme in the editor", () => {
  test.each<[object, object, string]>([
    [{ schemeIndex: 99, usedToneSetup: 12 }, { schemeIndex: 40, usedToneSetup: 1 }, 'a place outside its list'],
    [{ blendLevel: '9', appBarOpacity: 'high' }, { blendLevel: 9, appBarOpacity: 0.95 }, 'numbers as texts, or none'],
    [{ surfaceMode: 'newest' }, { surfaceModeLight: 'highScaffoldLowSurface' }, 'a name from a newer app'],
    [
      { tabBarStyle: 'null', appBarElevation: null },
      { tabBarStyle: null, appBarElevation: null },
      'both kinds of unset',
    ],
    [{ fontFamily: 'D M Sans' }, { fontFamily: 'DM Sans' }, 'a font name that was split at its capitals'],
    [{ useToDarkMethod: true }, { useToDarkMethod: false }, 'only the dark theme has it'],
    [
      { useKeyColors: true, keyColors: { useTertiary: true } },
      { useKeyColors: true, useTertiary: true },
      'key colours that leave out what the theme itself says',
    ],
    [
      { schemeIndex: 55, colors: { secondary: '0xff112233' } },
      { primaryLight: 0xff2196f3, secondaryLight: 0xff112233, tertiaryLight: 0xff2196f3 },
      'one colour of its own',
    ],
    [{ schemeIndex: 55 }, { secondaryContainerLight: 0xffff9800, tertiaryLight: 0xffff9800 }, 'no colours at all'],
    [{ schemeIndex: 55, colors: [] }, { secondaryContainerLight: 0xffff9800 }, 'nor what could hold any'],
  ])('%o gives %o: %s', (stored, expected) => expect(settingsFrom(stored)).toMatchObject(expected));

  test.each<[object, object, string]>([
    [
      {},
      { bottomNavigationBarOpacity: 0.95, inputDecoratorBorderType: 'underline', sliderShowValueIndicator: 'always' },
      'missing keys',
    ],
    [{ sliderShowValueIndicator: 'null' }, { sliderShowValueIndicator: null }, 'unset is not missing'],
    [{ fabSchemeColor: 'Role.primaryVariant' }, { fabSchemeColor: 'primaryContainer' }, 'an older name'],
    [{ fabSchemeColor: 'Role.outlineVariant' }, { fabSchemeColor: 'outlineVariant' }, 'every role'],
    [{ menuPadding: 8 }, { menuPaddingStart: 8 }, 'the side that it came from'],
    [{ dialogRadius: 3, timePickerDialogRadius: 5 }, { dialogBorderRadius: 5 }, 'the later of two for one setting'],
  ])('component %o gives %o: %s', (subThemesData, expected) =>
    expect(settingsFrom({ subThemesData })).toMatchObject(expected),
  );

  test('the two themes fill their own sides', () => {
    const alpha = (inputDecoratorBackgroundAlpha: unknown) => ({
      blendLevel: 3,
      subThemesData: { inputDecoratorBackgroundAlpha },
    });
    expect(settingsFrom(alpha(10), { ...alpha('20'), blendLevel: 8 })).toMatchObject({
      inputDecoratorBackgroundAlphaLight: 10,
      inputDecoratorBackgroundAlphaDark: 20,
      blendLevel: 3,
      blendLevelDark: 8,
    });
  });
});

test('every font comes back under its own name', () => {
  expect(fontFamilies.filter((name) => storedFontName.read(storedFontName.write(name)) !== name)).toEqual([]);
});

describe('the theme of a menu', () => {
  const colorsOf = (light: object) => menuTheme.write(menuTheme.read({ light })).light;

  test.each<[object, object, string]>([
    [{ primaryColor: '0xffffffff' }, { primaryColorDark: '0xffcccccc' }, 'an open colour is a shade of the main one'],
    [{ primarySwatch: 'Swatch(0xff4caf50)' }, { primaryColorDark: '0xff388e3c' }, 'or one that has a name'],
    [{ brightness: 'Brightness.dark' }, { canvasColor: '0xff303030', hintColor: '0x99ffffff' }, 'the dark has its own'],
    [
      { colorScheme: { primaryVariant: '0xff111111', secondary: '0xff222222' } },
      { colorScheme: { primaryContainer: '0xff111111', tertiaryContainer: '0xff222222' } },
      'older names, and colours that follow others',
    ],
    [{ buttonColor: '' }, { elevatedButtonTheme: { primary: '0xff2196f3' } }, 'no white for a colour that was emptied'],
    [
      { appBarTheme: { color: '0xffffffff', systemOverlayStyle: 'light' } },
      { appBarTheme: { systemOverlayStyle: { statusBarBrightness: 'Brightness.light' } } },
      'what follows from the colour, whatever was stored',
    ],
    [{ fontFamily: 'openSans_regular' }, { fontFamily: 'Open Sans' }, 'fonts by their shown name'],
  ])('%o is saved with %o: %s', (stored, expected) => expect(colorsOf(stored)).toMatchObject(expected));

  test('a changed colour changes nothing else, but for an app bar that follows it', () => {
    const theme = menuTheme.make();
    const before = menuTheme.write(theme) as { light: object; dark: object };
    theme.light.primaryColor = 0xffffeb3b;
    theme.light.colorScheme.onSurface = 0xff010203;
    expect(menuTheme.write(theme)).toEqual({
      dark: before.dark,
      light: {
        ...before.light,
        primaryColor: '0xffffeb3b',
        appBarTheme: expect.objectContaining({
          color: '0xffffeb3b',
          systemOverlayStyle: { statusBarBrightness: 'Brightness.light' },
        }),
        colorScheme: expect.objectContaining({ primary: '0xff2196f3', onSurface: '0xff010203' }),
      },
    });
  });
});
