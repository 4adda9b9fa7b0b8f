import { expect, test } from 'vitest';
import { STADIUM } from '../toolkit/theme/componentValues';
import type { SettingName } from './option';
import { settingDefault } from './settingDefault';
import { defaultThemeSettings } from './settings';
import { themeInput } from './ThemeInput';

/** The defaults with the theming engine in Material 3 and 2, then those without it in Material 3 and 2. */
const defaultsOf = (name: SettingName) =>
  [true, false].flatMap((useThemingEngine) =>
    [true, false].map((useMaterial3) =>
      settingDefault(name, themeInput({ ...defaultThemeSettings(), useThemingEngine, useMaterial3 }, 'light')),
    ),
  );

// The theme editor's panels show these values for settings that are unset.
test.each<[SettingName, ...(number | string)[]]>([
  ['appBarElevation', 0, 0, 0, 4],
  ['appBarScrolledUnderElevation', 3, 0, 3, 4],
  ['bottomAppBarElevation', 3, 0, 3, 8],
  ['bottomAppBarSchemeColor', 'surface', 'surface', 'surface', 'surface'],
  ['bottomSheetBorderRadius', 28, 28, 28, 0],
  ['bottomSheetElevation', 1, 4, 1, 0],
  ['bottomSheetModalElevation', 2, 8, 1, 0],
  ['bottomSheetSchemeColor', 'surface', 'surface', 'surface', 'background'],
  ['snackBarElevation', 4, 4, 6, 6],
  ['bottomNavigationBarElevation', 0, 0, 8, 8],
  ['bottomNavBarSelectedItemSchemeColor', 'primary', 'primary', 'primary', 'primary'],
  ['dialogBackgroundSchemeColor', 'dialogBackground', 'dialogBackground', 'surface', 'dialogBackground'],
  ['dialogBorderRadius', 28, 28, 28, 4],
  ['dialogElevation', 6, 6, 6, 24],
  ['timePickerElementRadius', 8, 8, 8, 4],
  ['elevatedButtonSchemeColor', 'primary', 'primary', 'primary', 'primary'],
  ['elevatedButtonSecondarySchemeColor', 'surface', 'onPrimary', 'surface', 'onPrimary'],
  ['elevatedButtonBorderRadius', STADIUM, 20, STADIUM, 4],
  ['filledButtonBorderRadius', STADIUM, 20, STADIUM, STADIUM],
  ['outlinedButtonOutlineSchemeColor', 'outline', 'primary', 'outline', 'onSurface'],
  ['outlinedButtonBorderRadius', STADIUM, 20, STADIUM, 4],
  ['outlinedButtonPressedBorderWidth', 1, 2, 1, 1],
  ['textButtonSchemeColor', 'primary', 'primary', 'primary', 'primary'],
  ['textButtonBorderRadius', STADIUM, 20, STADIUM, 4],
  ['toggleButtonsSchemeColor', 'primary', 'primary', 'primary', 'primary'],
  ['toggleButtonsBorderSchemeColor', 'outline', 'primary', 'onSurface', 'onSurface'],
  ['toggleButtonsBorderRadius', 20, 20, 0, 0],
  ['segmentedButtonSchemeColor', 'secondaryContainer', 'primary', 'secondaryContainer', 'secondaryContainer'],
  ['segmentedButtonUnselectedSchemeColor', 'surface', 'surface', 'clear', 'clear'],
  ['segmentedButtonBorderSchemeColor', 'outline', 'primary', 'outline', 'outline'],
  ['segmentedButtonBorderRadius', STADIUM, STADIUM, STADIUM, STADIUM],
  ['cardBorderRadius', 12, 12, 12, 4],
  ['drawerBorderRadius', 16, 16, 16, 0],
  ['drawerElevation', 1, 16, 1, 16],
  ['drawerWidth', 360, 304, 304, 304],
  ['drawerIndicatorWidth', 336, 280, 336, 280],
  [
    'drawerIndicatorSchemeColor',
    'secondaryContainer',
    'secondaryContainer',
    'secondaryContainer',
    'secondaryContainer',
  ],
  [
    'drawerSelectedItemSchemeColor',
    'onSecondaryContainer',
    'onSecondaryContainer',
    'onSecondaryContainer',
    'onSecondaryContainer',
  ],
  ['fabSchemeColor', 'primaryContainer', 'secondary', 'primaryContainer', 'secondary'],
  ['chipSchemeColor', 'surface', 'primary', 'surface', 'onSurface'],
  ['chipDeleteIconSchemeColor', 'onSurface', 'onSurface', 'onSurfaceVariant', 'onSurface'],
  ['chipBorderRadius', 8, 8, 8, STADIUM],
  ['popupMenuBorderRadius', 4, 4, 4, 4],
  ['popupMenuElevation', 3, 6, 3, 8],
  ['menuRadius', 4, 4, 4, 4],
  ['menuElevation', 3, 3, 3, 3],
  ['menuSchemeColor', 'surface', 'surface', 'surface', 'surface'],
  ['menuPaddingStart', 0, 0, 0, 0],
  ['menuIndicatorRadius', 0, 0, 0, 0],
  ['menuBarElevation', 3, 3, 3, 3],
  ['navBarBackgroundSchemeColor', 'surface', 'surfaceVariant', 'surface', 'surface'],
  ['navigationBarElevation', 3, 0, 3, 0],
  ['navBarHeight', 80, 80, 80, 80],
  ['navBarIndicatorSchemeColor', 'primary', 'primary', 'secondaryContainer', 'secondary'],
  ['navBarSelectedItemSchemeColor', 'primary', 'primary', 'onSecondaryContainer', 'onSurface'],
  ['navBarSelectedLabelSchemeColor', 'primary', 'primary', 'onSurface', 'onSurface'],
  ['navRailBackgroundSchemeColor', 'background', 'background', 'surface', 'surface'],
  ['navRailIndicatorSchemeColor', 'primary', 'primary', 'secondaryContainer', 'secondary'],
  ['navRailSelectedItemSchemeColor', 'primary', 'primary', 'onSecondaryContainer', 'primary'],
  ['tabBarIndicatorSize', 'label', 'tab', 'label', 'tab'],
  ['tabBarIndicatorWeight', 3, 2, 3, 2],
  ['tabBarIndicatorTopRadius', 3, 0, 3, 0],
  ['inputDecoratorBorderRadius', 4, 10, 4, 4],
  ['inputDecoratorBorderWidth', 1, 1, 1, 1],
  ['inputDecoratorFocusedBorderWidth', 2, 2, 2, 2],
  ['inputDecoratorPrefixIconSchemeColor', 'onSurface', 'primary', 'onSurfaceVariant', 'primary'],
  ['sliderBaseSchemeColor', 'primary', 'primary', 'primary', 'primary'],
  ['sliderTrackHeight', 4, 4, 4, 4],
  ['sliderValueIndicatorType', 'drop', 'rectangular', 'drop', 'rectangular'],
  ['switchSchemeColor', 'primary', 'primary', 'primary', 'secondary'],
  ['switchThumbSchemeColor', 'primaryContainer', 'primary', 'primaryContainer', 'secondary'],
  ['checkboxSchemeColor', 'primary', 'primary', 'primary', 'secondary'],
  ['radioSchemeColor', 'primary', 'primary', 'primary', 'secondary'],
  ['tooltipRadius', 8, 8, 4, 4],
  ['tooltipWaitDuration', 0, 0, 0, 0],
])('%s', (name, ...labels) => {
  expect(defaultsOf(name).map((standard) => standard?.value)).toEqual(labels);
});

// The default of an opacity setting is read from the colour that the setting fades.
test.each<[SettingName, ...number[]]>([
  ['navBarIndicatorOpacity', 24, 24, 100, 24],
  ['drawerIndicatorOpacity', 100, 100, 100, 100],
  ['popupMenuOpacity', 100, 100, 100, 100],
])('%s', (name, ...percentages) => {
  expect(defaultsOf(name).map((standard) => standard?.opacity)).toEqual(percentages);
});
