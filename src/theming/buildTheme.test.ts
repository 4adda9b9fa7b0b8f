import { expect, test } from 'vitest';
import { componentDefaults } from '../toolkit/theme/componentDefaults';
import type { Brightness, Theme } from '../toolkit/theme/Theme';
import { buildTheme } from './buildTheme';
import { defaultThemeSettings, type ThemeSettingKey, type ThemeSettingValues } from './settings';

const themeWith = (changes: Partial<ThemeSettingValues>, brightness: Brightness = 'light') =>
  buildTheme({ ...defaultThemeSettings(), ...changes }, brightness, 'Roboto');

test.each<[ThemeSettingKey[], Brightness, Partial<ThemeSettingValues>]>([
  [['viewIndex', 'deviceSize', 'showSchemeInput', 'themeMode', 'usedScheme', 'fontFamily'], 'light', {}],
  [['blendLevelDark', 'surfaceModeDark', 'darkIsTrueBlack', 'useToDarkMethod', 'primaryLight'], 'light', {}],
  [['blendLevel', 'surfaceModeLight', 'lightIsWhite', 'darkMethodLevel', 'primaryDark'], 'dark', {}],
  [['primaryDark', 'tertiaryContainerDark'], 'light', { schemeIndex: 55 }],
  [['cardBorderRadius', 'tooltipRadius', 'blendOnLevel', 'useTextTheme'], 'light', { useSubThemes: false }],
  [['lightAppBarStyle', 'appBarElevation', 'tabBarStyle'], 'light', { useThemingEngine: false }],
])('%s: a %s theme does not depend on them (%o)', (keys, brightness, changes) => {
  const read = new Set<string | symbol>();
  const settings = new Proxy(
    { ...defaultThemeSettings(), ...changes },
    {
      get: (all, key) => {
        read.add(key);
        return all[key as ThemeSettingKey];
      },
    },
  );
  buildTheme(settings, brightness);
  expect(keys.filter((key) => read.has(key))).toEqual([]);
});

test.each<[string, Partial<ThemeSettingValues>, Brightness, (theme: Theme) => unknown, unknown]>([
  [
    'plain white',
    { lightIsWhite: true, blendLevel: 40 },
    'light',
    (theme) => theme.themeColors.scaffoldBackground,
    0xffffffff,
  ],
  [
    'true black',
    { darkIsTrueBlack: true, blendLevelDark: 40 },
    'dark',
    (theme) => theme.themeColors.scaffoldBackground,
    0xff000000,
  ],
  ['the tint of surfaces', { surfaceTintLight: 0xff112233 }, 'light', (theme) => theme.colors.surfaceTint, 0xff112233],
  ['no blend leaves surfaces plain', { blendLevel: 0 }, 'light', (theme) => theme.colors.surface, 0xffffffff],
  ['the 2018 typography', { useTextTheme: false }, 'light', (theme) => theme.textTheme.displayLarge.fontSize, 96],
  [
    'typography by version',
    { useTextTheme: null, useMaterial3: false },
    'light',
    (theme) => theme.textTheme.displayLarge.fontSize,
    96,
  ],
  ["the platform's own font", { useAppFont: false }, 'light', (theme) => theme.fontFamily, null],
  [
    'Material 3 dividers',
    { useM2StyleDividerInM3: false },
    'light',
    (theme) => theme.components.divider.color === theme.colors.outlineVariant,
    true,
  ],
  [
    'navigators as the toolkit has them',
    { useToolkitDefaults: true },
    'light',
    (theme) => theme.components.bottomNavigationBar.elevation,
    8,
  ],
  [
    'menus take over the colour of their containers',
    { menuSchemeColor: 'primary' },
    'light',
    (theme) => theme.components.menuItem.foreground === theme.colors.onPrimary,
    true,
  ],
  [
    'a clear system bar stays clear, whatever its opacity',
    { sysNavBarStyle: 'transparent', sysSysNavBarOpacity: 0.5 },
    'light',
    (theme) => theme.components.systemNavigationBar.background,
    0,
  ],
  [
    'an indicator that is pale by default is as solid as the owner wants',
    { navBarIndicatorOpacity: 1 },
    'light',
    (theme) => theme.components.navigationBar.indicator === theme.colors.primary,
    true,
  ],
  [
    'a kept colour',
    { useKeyColors: true, keepPrimary: true, schemeIndex: 0 },
    'light',
    (theme) => theme.colors.primary,
    0xff00296b,
  ],
  [
    'what is called primary, also where it can’t be read',
    { schemeIndex: 55, primaryLight: 0xffffd400 },
    'light',
    ({ components }) => components.outlinedButton.foreground,
    0xffffd400,
  ],
  ['swapped mains', { swapLightColors: true }, 'light', (theme) => theme.colors.primary, 0xff625b71],
  [
    'Material 2 schemes change places for Material 3',
    { schemeIndex: 0 },
    'light',
    (theme) => theme.colors.tertiary,
    0xffd26900,
  ],
  [
    'but not in Material 2',
    { schemeIndex: 0, useMaterial3: false },
    'light',
    (theme) => theme.colors.tertiary,
    0xff5c5c95,
  ],
])('%s', (_case, changes, brightness, part, expected) => {
  expect(part(themeWith(changes, brightness))).toBe(expected);
});

test.each([
  ['off', 'iOS', null, false],
  ['apple', 'iOS', null, true],
  ['apple', 'iOS', true, false],
  ['appleWeb', 'macOS', true, false],
  ['desktop', 'iOS', null, false],
  ['excludeAndroidFuchsia', 'android', null, false],
  ['excludeAndroidFuchsia', 'android', true, true],
  ['excludeWebAndroidFuchsia', 'windows', true, false],
  ['all', 'fuchsia', false, true],
] as const)(
  'an adaptive choice "%s" on %s (in a browser: %s) applies: %s',
  (choice, previewPlatform, mockIsWeb, applies) => {
    const platform = { previewPlatform, mockIsWeb };
    const { components } = themeWith({
      ...platform,
      adaptiveRadius: choice,
      defaultRadiusAdaptive: 7,
      adaptiveRemoveElevationTintLight: choice,
      adaptiveElevationShadowsBackLight: choice,
      adaptiveAppBarScrollUnderOffLight: choice,
    });
    expect(components.card.radius).toBe(applies ? 7 : 12);
    expect(components.card.tint === 0).toBe(applies);
    expect(components.appBar.shadow !== 0).toBe(applies);
    expect(components.appBar.scrolledElevation).toBe(applies ? 0 : 3);
  },
);

test('floating buttons of all sizes have the same corners in the themed shape, also without a radius', () => {
  const { floatingButton } = themeWith({ fabUseShape: true }).components;
  expect(floatingButton).toMatchObject({ radius: 16, smallRadius: 16, largeRadius: 16, extendedRadius: 16 });
});

test.each([true, false])('without the engine everything is plain Material (3: %s)', (useMaterial3) => {
  const { brightness, colors, themeColors, components } = themeWith({
    useThemingEngine: false,
    useMaterial3,
    defaultRadius: 3,
    appBarElevation: 9,
  });
  expect(components).toEqual(componentDefaults({ brightness, colors, themeColors }, useMaterial3));
});
