import type { Argb } from '../toolkit/theme/color';
import * as choices from './enumerations';

/** The type and limits of a theme setting. A nullable setting is null until the owner chooses a value. */
export interface Setting<Value> {
  kind: 'flag' | 'integer' | 'real' | 'color' | 'text' | 'member';
  default: Value;
  nullable: boolean;
  /** The choices of a `member` setting, in the order of their stored index. */
  members?: readonly string[];
  /** The length of the list into which an index setting points. A stored index beyond the end is ignored. */
  listLength?: number;
  /** True for a setting that starts with its default each time and isn't saved with designs. */
  transient?: true;
}

type Choice<Name extends string> = Setting<Name> & { members: readonly Name[] };

const flag = (value = false): Setting<boolean> => ({ kind: 'flag', default: value, nullable: false });
const integer = (value = 0): Setting<number> => ({ kind: 'integer', default: value, nullable: false });
const indexIn = (listLength: number, value = 0): Setting<number> => ({ ...integer(value), listLength });
const real = (value = 0): Setting<number> => ({ kind: 'real', default: value, nullable: false });
const color = (value: Argb = 0): Setting<Argb> => ({ kind: 'color', default: value, nullable: false });
const text = (value = ''): Setting<string> => ({ kind: 'text', default: value, nullable: false });
const memberOf = <const Name extends string>(members: readonly Name[], value = members[0] as Name): Choice<Name> => ({
  kind: 'member',
  default: value,
  nullable: false,
  members,
});

/** Makes a setting nullable. Null stands for the theme's own default. */
const optional = <Value>(setting: Setting<Value>, value: Value | null = null): Setting<Value | null> => ({
  ...setting,
  default: value,
  nullable: true,
});

/** A setting for a colour role of the scheme, unset at first. */
const colorRole = () => optional(memberOf(choices.schemeColorRoles));

const transient = <Value>(setting: Setting<Value>): Setting<Value> => ({ ...setting, transient: true });

/** All settings of the theme editor. Their names are the keys in this device's storage. */
export const themeSettings = {
  // Editor view and master switches
  themeMode: memberOf(choices.themeModeChoices, 'system'),
  useThemingEngine: flag(true),
  useSubThemes: flag(true),
  useToolkitDefaults: flag(false),
  adaptiveRemoveElevationTintLight: optional(memberOf(choices.adaptivePlatformChoices)),
  adaptiveElevationShadowsBackLight: optional(memberOf(choices.adaptivePlatformChoices)),
  adaptiveAppBarScrollUnderOffLight: optional(memberOf(choices.adaptivePlatformChoices)),
  adaptiveRemoveElevationTintDark: optional(memberOf(choices.adaptivePlatformChoices)),
  adaptiveElevationShadowsBackDark: optional(memberOf(choices.adaptivePlatformChoices)),
  adaptiveAppBarScrollUnderOffDark: optional(memberOf(choices.adaptivePlatformChoices)),
  adaptiveRadius: optional(memberOf(choices.adaptivePlatformChoices)),
  isLargeGridView: flag(false),
  compactMode: flag(true),
  verticalMode: flag(true),
  confirmPremade: flag(true),
  viewIndex: indexIn(32),
  sideViewIndex: indexIn(32, 2),
  simulatorDeviceIndex: indexIn(22),
  simulatorAppIndex: indexIn(5),
  simulatorComponentsIndex: indexIn(12),
  deviceSize: optional(real()),
  showSchemeInput: flag(false),
  useTextTheme: optional(flag(), true),
  useM2StyleDividerInM3: flag(true),
  useAppFont: flag(true),
  usedScheme: memberOf(choices.builtInSchemes, 'materialBaseline'),
  schemeIndex: indexIn(56, 40),
  interactionEffects: flag(true),
  tintedDisabledControls: flag(true),
  defaultRadius: optional(real()),
  defaultRadiusAdaptive: optional(real()),
  thinBorderWidth: optional(real()),
  thickBorderWidth: optional(real()),
  tooltipsMatchBackground: flag(false),

  // Surfaces, blends and scheme inputs
  surfaceModeLight: memberOf(choices.surfaceBlendModes, 'levelSurfacesLowScaffold'),
  surfaceModeDark: memberOf(choices.surfaceBlendModes, 'levelSurfacesLowScaffold'),
  blendLevel: integer(7),
  blendLevelDark: integer(13),
  blendOnLevel: integer(4),
  blendOnLevelDark: integer(20),
  usedColors: integer(6),
  swapLegacyColors: flag(true),
  swapLightColors: flag(false),
  swapDarkColors: flag(false),
  lightIsWhite: flag(false),
  darkIsTrueBlack: flag(false),
  useDarkColorsForSeed: flag(false),
  useToDarkMethod: flag(false),
  toDarkSwapPrimaryAndContainer: flag(true),
  darkMethodLevel: integer(10),
  blendLightOnColors: flag(false),
  blendDarkOnColors: flag(true),
  blendLightTextTheme: flag(false),
  blendDarkTextTheme: flag(false),
  useMaterial3: flag(true),

  // Seed colours, tones and on-colours
  useKeyColors: flag(false),
  useSecondary: flag(false),
  useTertiary: flag(false),
  keepPrimary: flag(false),
  keepSecondary: flag(false),
  keepTertiary: flag(false),
  keepPrimaryContainer: flag(false),
  keepSecondaryContainer: flag(false),
  keepTertiaryContainer: flag(false),
  keepDarkPrimary: flag(false),
  keepDarkSecondary: flag(false),
  keepDarkTertiary: flag(false),
  keepDarkPrimaryContainer: flag(false),
  keepDarkSecondaryContainer: flag(false),
  keepDarkTertiaryContainer: flag(false),
  usedToneSetup: indexIn(10, 1),
  useM3ErrorColors: flag(false),
  onMainsUseBWLight: flag(false),
  onMainsUseBWDark: flag(false),
  onSurfacesUseBWLight: flag(false),
  onSurfacesUseBWDark: flag(false),

  // Text fields (input decorator)
  inputDecoratorSchemeColorLight: colorRole(),
  inputDecoratorSchemeColorDark: colorRole(),
  inputDecoratorBorderSchemeColorLight: colorRole(),
  inputDecoratorBorderSchemeColorDark: colorRole(),
  inputDecoratorIsFilled: flag(true),
  inputDecoratorBackgroundAlphaLight: optional(integer()),
  inputDecoratorBackgroundAlphaDark: optional(integer()),
  inputDecoratorBorderType: memberOf(choices.inputBorderTypes, 'outline'),
  inputDecoratorBorderRadius: optional(real()),
  inputDecoratorUnfocusedHasBorder: flag(true),
  inputDecoratorFocusedHasBorder: flag(true),
  inputDecoratorUnfocusedBorderIsColored: flag(true),
  inputDecoratorBorderWidth: optional(real()),
  inputDecoratorFocusedBorderWidth: optional(real()),
  inputDecoratorPrefixIconSchemeColor: colorRole(),
  inputDecoratorPrefixIconDarkSchemeColor: colorRole(),

  // App bar and bottom app bar
  lightAppBarStyle: optional(memberOf(choices.appBarStyles)),
  darkAppBarStyle: optional(memberOf(choices.appBarStyles)),
  appBarOpacity: real(1),
  appBarOpacityDark: real(1),
  appBarElevation: optional(real()),
  appBarElevationDark: optional(real()),
  appBarScrolledUnderElevationLight: optional(real()),
  appBarScrolledUnderElevationDark: optional(real()),
  bottomAppBarElevationLight: optional(real()),
  bottomAppBarElevationDark: optional(real()),
  transparentStatusBar: flag(true),
  appBarBackgroundSchemeColor: colorRole(),
  appBarBackgroundSchemeColorDark: colorRole(),
  bottomAppBarSchemeColor: colorRole(),

  // Tab bar
  tabBarStyle: optional(memberOf(choices.tabBarStyles)),
  tabBarIndicatorLight: colorRole(),
  tabBarIndicatorDark: colorRole(),
  tabBarItemSchemeColorLight: colorRole(),
  tabBarItemSchemeColorDark: colorRole(),
  tabBarUnselectedItemSchemeColorLight: colorRole(),
  tabBarUnselectedItemSchemeColorDark: colorRole(),
  tabBarUnselectedItemOpacityLight: optional(real()),
  tabBarUnselectedItemOpacityDark: optional(real()),
  tabBarIndicatorSize: optional(memberOf(choices.tabIndicatorSizes)),
  tabBarIndicatorWeight: optional(real()),
  tabBarIndicatorTopRadius: optional(real()),
  tabBarDividerColor: optional(color()),

  // Drawer
  drawerBorderRadius: optional(real()),
  drawerElevation: optional(real()),
  drawerBackgroundSchemeColor: colorRole(),
  drawerWidth: optional(real()),
  drawerIndicatorWidth: optional(real()),
  drawerIndicatorBorderRadius: optional(real()),
  drawerIndicatorSchemeColor: colorRole(),
  drawerIndicatorOpacity: optional(real()),
  drawerSelectedItemSchemeColor: colorRole(),
  drawerUnselectedItemSchemeColor: colorRole(),

  // Bottom sheet
  bottomSheetSchemeColor: colorRole(),
  bottomSheetElevation: optional(real()),
  bottomSheetModalSchemeColor: colorRole(),
  bottomSheetModalElevation: optional(real()),
  bottomSheetBorderRadius: optional(real()),

  // Android system navigation bar
  sysNavBarStyle: memberOf(choices.systemNavBarStyles, 'background'),
  sysSysNavBarOpacity: real(1),
  useSysNavDivider: flag(false),

  // Bottom navigation bar
  bottomNavBarBackgroundSchemeColor: colorRole(),
  bottomNavigationBarOpacity: real(1),
  bottomNavigationBarElevation: optional(real()),
  bottomNavBarSelectedItemSchemeColor: colorRole(),
  bottomNavBarUnselectedItemSchemeColor: colorRole(),
  bottomNavBarMuteUnselected: flag(true),
  bottomNavShowSelectedLabels: flag(true),
  bottomNavShowUnselectedLabels: flag(true),

  // Menus, menu bar and menu items
  menuRadius: optional(real()),
  menuElevation: optional(real()),
  menuOpacity: optional(real()),
  menuPaddingStart: optional(real()),
  menuPaddingEnd: optional(real()),
  menuPaddingTop: optional(real()),
  menuPaddingBottom: optional(real()),
  menuSchemeColor: colorRole(),
  menuBarBackgroundSchemeColor: colorRole(),
  menuBarRadius: optional(real()),
  menuBarElevation: optional(real()),
  menuBarShadowColor: optional(color()),
  menuItemBackgroundSchemeColor: colorRole(),
  menuItemForegroundSchemeColor: colorRole(),
  menuIndicatorBackgroundSchemeColor: colorRole(),
  menuIndicatorForegroundSchemeColor: colorRole(),
  menuIndicatorRadius: optional(real()),

  // Navigation bar
  navBarBackgroundSchemeColor: colorRole(),
  navBarOpacity: real(1),
  navigationBarElevation: optional(real()),
  navBarHeight: optional(real()),
  navBarSelectedItemSchemeColor: colorRole(),
  navBarSelectedLabelSchemeColor: colorRole(),
  navBarUnselectedItemSchemeColor: colorRole(),
  navBarMuteUnselected: flag(true),
  navBarIndicatorSchemeColor: colorRole(),
  navBarIndicatorOpacity: optional(real()),
  navBarIndicatorBorderRadius: optional(real()),
  navBarLabelBehavior: memberOf(choices.navBarLabelBehaviors, 'alwaysShow'),

  // Navigation rail
  navRailBackgroundSchemeColor: colorRole(),
  navRailOpacity: real(1),
  navigationRailElevation: optional(real()),
  navRailSelectedItemSchemeColor: colorRole(),
  navRailSelectedLabelSchemeColor: colorRole(),
  navRailUnselectedItemSchemeColor: colorRole(),
  navRailMuteUnselected: flag(true),
  navRailLabelType: memberOf(choices.railLabelTypes, 'all'),
  navRailUseIndicator: flag(true),
  navRailIndicatorSchemeColor: colorRole(),
  navRailIndicatorOpacity: optional(real()),
  navRailIndicatorBorderRadius: optional(real()),

  // Buttons
  textButtonSchemeColor: colorRole(),
  textButtonBorderRadius: optional(real()),
  filledButtonSchemeColor: colorRole(),
  filledButtonBorderRadius: optional(real()),
  elevatedButtonSchemeColor: colorRole(),
  elevatedButtonSecondarySchemeColor: colorRole(),
  elevatedButtonBorderRadius: optional(real()),
  outlinedButtonSchemeColor: colorRole(),
  outlinedButtonOutlineSchemeColor: colorRole(),
  outlinedButtonBorderRadius: optional(real()),
  outlinedButtonBorderWidth: optional(real()),
  outlinedButtonPressedBorderWidth: optional(real()),

  // Toggle buttons and segmented buttons
  toggleButtonsSchemeColor: colorRole(),
  toggleButtonsUnselectedSchemeColor: colorRole(),
  toggleButtonsBorderSchemeColor: colorRole(),
  toggleButtonsBorderRadius: optional(real()),
  toggleButtonsBorderWidth: optional(real()),
  segmentedButtonSchemeColor: colorRole(),
  segmentedButtonUnselectedSchemeColor: colorRole(),
  segmentedButtonUnselectedForegroundSchemeColor: colorRole(),
  segmentedButtonBorderSchemeColor: colorRole(),
  segmentedButtonBorderRadius: optional(real()),
  segmentedButtonBorderWidth: optional(real()),
  unselectedToggleIsColored: flag(false),

  // Selection controls and slider
  switchSchemeColor: colorRole(),
  switchThumbSchemeColor: colorRole(),
  checkboxSchemeColor: colorRole(),
  radioSchemeColor: colorRole(),
  sliderBaseSchemeColor: colorRole(),
  sliderIndicatorSchemeColor: colorRole(),
  sliderValueTinted: flag(false),
  sliderValueIndicatorType: optional(memberOf(choices.sliderIndicatorShapes)),
  sliderShowValueIndicator: optional(memberOf(choices.valueIndicatorVisibilities)),
  sliderTrackHeight: optional(real()),

  // Floating action button and chips
  fabUseShape: flag(false),
  fabAlwaysCircular: flag(false),
  fabBorderRadius: optional(real()),
  fabSchemeColor: colorRole(),
  chipSchemeColor: colorRole(),
  chipSelectedSchemeColor: colorRole(),
  chipDeleteIconSchemeColor: colorRole(),
  chipBorderRadius: optional(real()),

  // Snack bar, popup menu and card
  snackBarElevation: optional(real()),
  snackBarBorderRadius: optional(real()),
  snackBarSchemeColor: colorRole(),
  snackBarBackgroundSchemeColor: colorRole(),
  popupMenuSchemeColor: colorRole(),
  popupMenuOpacity: real(1),
  popupMenuElevation: optional(real()),
  popupMenuBorderRadius: optional(real()),
  cardBorderRadius: optional(real()),

  // Dialogs and tooltips
  dialogBackgroundSchemeColor: colorRole(),
  useInputDecoratorThemeInDialogs: flag(false),
  dialogBorderRadius: optional(real()),
  timePickerElementRadius: optional(real()),
  dialogElevation: optional(real()),
  tooltipRadius: optional(real()),
  tooltipWaitDuration: optional(integer()),
  tooltipShowDuration: optional(integer()),
  tooltipSchemeColor: colorRole(),
  tooltipOpacity: real(1),

  // Surface tints, custom colours and font
  surfaceTintLight: optional(color()),
  surfaceTintDark: optional(color()),
  hasPickedPrimaryLight: flag(false),
  hasPickedPrimaryDark: flag(false),
  primaryLight: color(0xff004881),
  primaryContainerLight: color(0xffd0e4ff),
  secondaryLight: color(0xffac3306),
  secondaryContainerLight: color(0xffffdbcf),
  tertiaryLight: color(0xff006875),
  tertiaryContainerLight: color(0xff95f0ff),
  primaryDark: color(0xff9fc9ff),
  primaryContainerDark: color(0xff00325b),
  secondaryDark: color(0xffffb59d),
  secondaryContainerDark: color(0xff872100),
  tertiaryDark: color(0xff86d2e1),
  tertiaryContainerDark: color(0xff004e59),
  fontFamily: text('default'),

  // Previews: the platform that they imitate, and whether they imitate a browser
  previewPlatform: transient(memberOf(choices.previewPlatforms, 'android')),
  mockIsWeb: transient(optional(flag())),
};

export type ThemeSettingKey = keyof typeof themeSettings;
export type ThemeSettingValues = {
  -readonly [Key in ThemeSettingKey]: (typeof themeSettings)[Key] extends Setting<infer Value> ? Value : never;
};

export const themeSettingKeys = Object.keys(themeSettings) as ThemeSettingKey[];

const fits: Record<Setting<unknown>['kind'], (value: unknown, setting: Setting<unknown>) => boolean> = {
  flag: (value) => typeof value === 'boolean',
  integer: (value, { listLength = Infinity }) =>
    Number.isInteger(value) && (listLength === Infinity || ((value as number) >= 0 && (value as number) < listLength)),
  real: (value) => typeof value === 'number',
  color: (value) => Number.isInteger(value),
  text: (value) => typeof value === 'string',
  member: (value, { members }) => members!.includes(value as string),
};

/** Whether a value from this device's storage or from a design is valid for the setting. */
export const canHold = (setting: Setting<unknown>, value: unknown): boolean =>
  value === null ? setting.nullable : fits[setting.kind](value, setting);

export function defaultThemeSettings(): ThemeSettingValues {
  return Object.fromEntries(
    Object.entries(themeSettings).map(([key, setting]) => [key, setting.default]),
  ) as unknown as ThemeSettingValues;
}
