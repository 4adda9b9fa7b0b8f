import { type ComponentName, type componentValues, STADIUM } from '../toolkit/theme/componentValues';
import { contrastingRole } from './contrastingRole';
import type { EngineSpec } from './engineDefaults';
import type { AppBarStyle, SystemNavBarStyle, TabBarStyle } from './enumerations';
import {
  chosen,
  coloredWhileOff,
  faded,
  firstOf,
  inked,
  markOn,
  type Option,
  on,
  option,
  orStandard,
  outlined,
  percent,
  radius,
  type SettingName,
  thickBorder,
  thinBorder,
  tintOf,
  unlessPlain,
  unselected,
  versions,
} from './option';
import { effectiveDefaultRadius } from './platformRules';
import type { ThemeInput } from './ThemeInput';

const appBarStyleLooks: Record<AppBarStyle, { background: EngineSpec; foreground: EngineSpec }> = {
  primary: { background: 'primary', foreground: 'onPrimary' },
  material: { background: 'materialSurface', foreground: 'onSurface' },
  surface: { background: 'surface', foreground: 'onSurface' },
  background: { background: 'background', foreground: 'onBackground' },
  scaffoldBackground: { background: 'scaffoldBackground', foreground: 'onBackground' },
  custom: { background: 'schemeAppBar', foreground: 'onSchemeAppBar' },
};

function appBarLook(input: ThemeInput) {
  const role = input.appBarBackgroundSchemeColor;
  if (role) return { background: role, foreground: contrastingRole[role] };
  const unset = input.useMaterial3 ? 'surface' : input.brightness === 'light' ? 'primary' : 'material';
  return appBarStyleLooks[input.appBarStyle ?? unset];
}
const appBarSettings = ['appBarStyle', 'appBarBackgroundSchemeColor'] as const;
/** An app bar lies flat in Material 2, too. */
const appBarElevation = option(['appBarElevation'], (input) => input.appBarElevation ?? 0);
const appBarForeground = option(appBarSettings, (input) => appBarLook(input).foreground);

interface TabColors {
  selected: EngineSpec;
  unselected: EngineSpec;
  indicator: EngineSpec;
}

/** The tab bar's style, and the colours that are chosen in its place. */
function tabColors(input: ThemeInput): Partial<TabColors> {
  const style = input.tabBarStyle ?? (input.useMaterial3 ? 'toolkitDefault' : 'forAppBar');
  const inked = (ink: EngineSpec) => ({ selected: ink, unselected: `${ink}/70` as EngineSpec, indicator: ink });
  const ofStyle: Record<TabBarStyle, () => Partial<TabColors>> = {
    forAppBar: () => inked(appBarLook(input).foreground),
    forBackground: () => ({ selected: 'accent', unselected: 'onSurface/70', indicator: 'primary' }),
    toolkitDefault: () => ({}),
    universal: () => inked('midPrimary'),
  };
  const item = input.tabBarItemSchemeColor;
  if (!item) return ofStyle[style]();
  const unselected = input.tabBarUnselectedItemSchemeColor ?? (input.useMaterial3 ? 'onSurfaceVariant' : item);
  const opacity = input.tabBarUnselectedItemOpacity ?? (input.useMaterial3 ? 1 : 0.7);
  return { ...ofStyle[style](), selected: item, unselected: `${unselected}/${percent(opacity)}` };
}
const tabColor = (name: keyof TabColors, ...settings: SettingName[]) =>
  option([...settings, 'tabBarStyle', ...appBarSettings], (input) => tabColors(input)[name]);

/** How strongly the base colour fills a text field, 0 to 1. */
function fillOpacity({ inputDecoratorBackgroundAlpha: alpha, useMaterial3, brightness }: ThemeInput): number {
  return (alpha ?? (useMaterial3 ? 255 : brightness === 'light' ? 13 : 20)) / 255;
}
const fieldFill = option(['inputDecoratorSchemeColor', 'inputDecoratorBackgroundAlpha'], (input) => {
  const base = input.inputDecoratorSchemeColor ?? (input.useMaterial3 ? 'surfaceVariant' : 'primary');
  return `${base}/${percent(fillOpacity(input))}`;
});
/** Text on a field whose own colour covers the page. */
const onFieldFill = option(
  ['inputDecoratorSchemeColor', 'inputDecoratorBackgroundAlpha', 'inputDecoratorIsFilled'],
  (input) =>
    input.inputDecoratorSchemeColor && input.inputDecoratorIsFilled && fillOpacity(input) > 0.5
      ? contrastingRole[input.inputDecoratorSchemeColor]
      : null,
);
const fieldBorder = firstOf(chosen('inputDecoratorBorderSchemeColor'), chosen('inputDecoratorSchemeColor'));
const unfocusedFieldBorder = option(
  ['inputDecoratorUnfocusedBorderIsColored', 'inputDecoratorBorderSchemeColor', 'inputDecoratorSchemeColor'],
  (input) =>
    input.inputDecoratorUnfocusedBorderIsColored
      ? `${input.inputDecoratorBorderSchemeColor ?? input.inputDecoratorSchemeColor ?? 'primary'}/60`
      : null,
);

const floatingButtonRadius = option(
  ['fabBorderRadius', 'fabUseShape', 'fabAlwaysCircular', 'defaultRadius', 'defaultRadiusAdaptive', 'adaptiveRadius'],
  (input) => {
    if (!input.fabUseShape) return null;
    if (input.fabAlwaysCircular) return STADIUM;
    return input.fabBorderRadius ?? effectiveDefaultRadius(input) ?? (input.useMaterial3 ? null : 16);
  },
);

const sliderIndicatorSettings = ['sliderIndicatorSchemeColor', 'sliderBaseSchemeColor', 'sliderValueTinted'] as const;
const sliderIndicatorRole = (input: ThemeInput) => input.sliderIndicatorSchemeColor ?? input.sliderBaseSchemeColor;
const sliderIndicator = option(sliderIndicatorSettings, (input) => {
  const role = sliderIndicatorRole(input);
  return input.sliderValueTinted ? `deep-${role ?? 'primary'}/93` : role;
});
const sliderIndicatorText = option(sliderIndicatorSettings, (input) => {
  const role = sliderIndicatorRole(input);
  return input.sliderValueTinted ? 'tintedPaper' : role && contrastingRole[role];
});

/** Tooltips are dark on a light page and light on a dark one, or the other way round. */
const tooltipBackground = option(['tooltipsMatchBackground'], (input) => {
  if (input.useSubThemes) return input.tooltipsMatchBackground ? 'tintedPaper/95' : 'tintedInk/95';
  if (!input.tooltipsMatchBackground) return null;
  return input.brightness === 'light' ? '#fcfcfc/94' : '#444444/93';
});
const tooltipForeground = option(['tooltipsMatchBackground'], (input) => {
  if (input.useSubThemes) return input.tooltipsMatchBackground ? 'tintedInk' : 'tintedPaper';
  return input.tooltipsMatchBackground ? 'onSurface' : null;
});

const bottomNavigationUnselected = unselected(
  'bottomNavBarUnselectedItemSchemeColor',
  'bottomNavBarSelectedItemSchemeColor',
  'bottomNavBarMuteUnselected',
);
const navigationBarUnselected = unselected(
  'navBarUnselectedItemSchemeColor',
  'navBarSelectedItemSchemeColor',
  'navBarMuteUnselected',
);
const navigationRailUnselected = unselected(
  'navRailUnselectedItemSchemeColor',
  'navRailSelectedItemSchemeColor',
  'navRailMuteUnselected',
);

const systemBarColors: Record<SystemNavBarStyle, EngineSpec> = {
  system: 'systemBar',
  surface: 'surface',
  background: 'background',
  scaffoldBackground: 'scaffoldBackground',
  transparent: 'clear',
};

const filledButton = {
  background: chosen('filledButtonSchemeColor'),
  ...inked(on('filledButtonSchemeColor')),
  radius: radius('filledButtonBorderRadius'),
};
const dialog = {
  background: chosen('dialogBackgroundSchemeColor'),
  elevation: chosen('dialogElevation'),
  radius: radius('dialogBorderRadius'),
};

type Options = {
  [Component in ComponentName]?: { [Name in keyof (typeof componentValues)[Component]]?: Option };
};

/**
 * Which settings each value of a component follows; what isn't listed always has its default. The value that shows a
 * setting as it is stands before others that follow it.
 */
export const componentOptions: Options = {
  elevatedButton: {
    background: versions(chosen('elevatedButtonSecondarySchemeColor'), chosen('elevatedButtonSchemeColor')),
    ...inked(
      versions(
        firstOf(chosen('elevatedButtonSchemeColor'), on('elevatedButtonSecondarySchemeColor')),
        firstOf(chosen('elevatedButtonSecondarySchemeColor'), on('elevatedButtonSchemeColor')),
      ),
    ),
    radius: radius('elevatedButtonBorderRadius'),
  },
  filledButton,
  tonalButton: filledButton,
  outlinedButton: {
    ...inked(chosen('outlinedButtonSchemeColor')),
    outline: chosen('outlinedButtonOutlineSchemeColor'),
    outlineWidth: thinBorder('outlinedButtonBorderWidth'),
    pressedOutlineWidth: thickBorder('outlinedButtonPressedBorderWidth'),
    radius: radius('outlinedButtonBorderRadius'),
  },
  textButton: { ...inked(chosen('textButtonSchemeColor')), radius: radius('textButtonBorderRadius') },
  toggleButtons: {
    foreground: firstOf(chosen('toggleButtonsUnselectedSchemeColor'), chosen('toggleButtonsSchemeColor')),
    selectedBackground: chosen('toggleButtonsSchemeColor'),
    selectedForeground: on('toggleButtonsSchemeColor'),
    ...outlined(firstOf(chosen('toggleButtonsBorderSchemeColor'), versions(null, chosen('toggleButtonsSchemeColor')))),
    outlineWidth: thinBorder('toggleButtonsBorderWidth'),
    radius: radius('toggleButtonsBorderRadius'),
  },
  segmentedButton: {
    background: chosen('segmentedButtonUnselectedSchemeColor'),
    foreground: firstOf(
      chosen('segmentedButtonUnselectedForegroundSchemeColor'),
      on('segmentedButtonUnselectedSchemeColor'),
    ),
    selectedBackground: chosen('segmentedButtonSchemeColor'),
    selectedForeground: on('segmentedButtonSchemeColor'),
    outline: chosen('segmentedButtonBorderSchemeColor'),
    outlineWidth: thinBorder('segmentedButtonBorderWidth'),
    radius: radius('segmentedButtonBorderRadius'),
  },
  floatingButton: {
    background: chosen('fabSchemeColor'),
    ...inked(on('fabSchemeColor')),
    radius: floatingButtonRadius,
    smallRadius: floatingButtonRadius,
    largeRadius: floatingButtonRadius,
    extendedRadius: floatingButtonRadius,
  },
  switch: {
    track: coloredWhileOff('switchSchemeColor', 0.12),
    outline: versions(coloredWhileOff('switchSchemeColor'), null),
    thumb: coloredWhileOff('switchSchemeColor', 0.7),
    selectedTrack: versions(chosen('switchSchemeColor'), tintOf('switchSchemeColor', 0.5)),
    selectedThumb: versions(
      markOn('switchSchemeColor'),
      firstOf(chosen('switchThumbSchemeColor'), chosen('switchSchemeColor')),
    ),
    touchedThumb: firstOf(chosen('switchThumbSchemeColor'), versions(null, chosen('switchSchemeColor'))),
    overlay: chosen('switchSchemeColor'),
  },
  checkBox: {
    outline: coloredWhileOff('checkboxSchemeColor'),
    selectedFill: chosen('checkboxSchemeColor'),
    check: markOn('checkboxSchemeColor'),
    overlay: chosen('checkboxSchemeColor'),
  },
  radio: {
    ring: coloredWhileOff('radioSchemeColor'),
    selected: chosen('radioSchemeColor'),
    overlay: chosen('radioSchemeColor'),
  },
  slider: {
    activeTrack: chosen('sliderBaseSchemeColor'),
    track: tintOf('sliderBaseSchemeColor', 0.24),
    thumb: chosen('sliderBaseSchemeColor'),
    tick: tintOf('sliderBaseSchemeColor', 0.54),
    activeTick: on('sliderBaseSchemeColor'),
    overlay: chosen('sliderBaseSchemeColor'),
    indicator: sliderIndicator,
    indicatorText: sliderIndicatorText,
    trackHeight: chosen('sliderTrackHeight'),
    indicatorShape: chosen('sliderValueIndicatorType'),
    showIndicator: chosen('sliderShowValueIndicator'),
  },
  textField: {
    fill: fieldFill,
    border: unfocusedFieldBorder,
    focusedBorder: fieldBorder,
    text: onFieldFill,
    label: onFieldFill,
    focusedLabel: firstOf(onFieldFill, chosen('inputDecoratorSchemeColor')),
    hint: onFieldFill,
    icon: onFieldFill,
    focusedIcon: firstOf(
      chosen('inputDecoratorPrefixIconSchemeColor'),
      onFieldFill,
      versions(null, chosen('inputDecoratorSchemeColor')),
    ),
    borderWidth: thinBorder('inputDecoratorBorderWidth'),
    focusedBorderWidth: thickBorder('inputDecoratorFocusedBorderWidth'),
    radius: radius('inputDecoratorBorderRadius'),
    filled: chosen('inputDecoratorIsFilled'),
    borderType: chosen('inputDecoratorBorderType'),
    unfocusedHasBorder: chosen('inputDecoratorUnfocusedHasBorder'),
    focusedHasBorder: chosen('inputDecoratorFocusedHasBorder'),
  },
  chip: {
    background: tintOf('chipSchemeColor', 0.2),
    selectedBackground: chosen('chipSelectedSchemeColor'),
    selectedForeground: on('chipSelectedSchemeColor'),
    deleteIcon: chosen('chipDeleteIconSchemeColor'),
    radius: radius('chipBorderRadius'),
  },
  card: { radius: radius('cardBorderRadius') },
  popupMenu: {
    background: faded(orStandard(chosen('popupMenuSchemeColor')), 'popupMenuOpacity'),
    foreground: on('popupMenuSchemeColor'),
    elevation: chosen('popupMenuElevation'),
    radius: chosen('popupMenuBorderRadius'),
  },
  menu: {
    background: faded(orStandard(chosen('menuSchemeColor')), 'menuOpacity'),
    elevation: chosen('menuElevation'),
    radius: chosen('menuRadius'),
    paddingStart: chosen('menuPaddingStart'),
    paddingEnd: chosen('menuPaddingEnd'),
    paddingTop: chosen('menuPaddingTop'),
    paddingBottom: chosen('menuPaddingBottom'),
  },
  menuBar: {
    background: firstOf(chosen('menuBarBackgroundSchemeColor'), chosen('menuSchemeColor')),
    shadow: chosen('menuBarShadowColor'),
    elevation: chosen('menuBarElevation'),
    radius: chosen('menuBarRadius'),
  },
  menuItem: {
    background: chosen('menuItemBackgroundSchemeColor'),
    foreground: firstOf(chosen('menuItemForegroundSchemeColor'), on('menuSchemeColor')),
    indicator: chosen('menuIndicatorBackgroundSchemeColor'),
    indicatorForeground: firstOf(
      chosen('menuIndicatorForegroundSchemeColor'),
      on('menuIndicatorBackgroundSchemeColor'),
      on('menuItemBackgroundSchemeColor'),
      on('menuSchemeColor'),
    ),
    indicatorRadius: chosen('menuIndicatorRadius'),
  },
  tooltip: {
    background: firstOf(faded(chosen('tooltipSchemeColor'), 'tooltipOpacity'), tooltipBackground),
    foreground: firstOf(on('tooltipSchemeColor'), tooltipForeground),
    radius: chosen('tooltipRadius'),
    waitTime: chosen('tooltipWaitDuration'),
    showTime: chosen('tooltipShowDuration'),
  },
  dialog: { ...dialog, title: on('dialogBackgroundSchemeColor'), text: on('dialogBackgroundSchemeColor') },
  datePicker: { ...dialog, day: on('dialogBackgroundSchemeColor') },
  timePicker: {
    ...dialog,
    elementRadius: chosen('timePickerElementRadius'),
    themedTextFields: chosen('useInputDecoratorThemeInDialogs'),
  },
  snackBar: {
    background: chosen('snackBarSchemeColor'),
    foreground: on('snackBarSchemeColor'),
    action: chosen('snackBarBackgroundSchemeColor'),
    elevation: chosen('snackBarElevation'),
    radius: chosen('snackBarBorderRadius'),
    fixedRadius: chosen('snackBarBorderRadius'),
  },
  appBar: {
    background: faded(
      option(appBarSettings, (input) => appBarLook(input).background),
      'appBarOpacity',
    ),
    foreground: appBarForeground,
    icons: appBarForeground,
    actionIcons: appBarForeground,
    elevation: appBarElevation,
    scrolledElevation: versions(chosen('appBarScrolledUnderElevation'), appBarElevation),
    statusLine: option(['transparentStatusBar'], (input) => (input.transparentStatusBar ? 'clear' : 'shadow/25')),
  },
  bottomAppBar: {
    background: chosen('bottomAppBarSchemeColor'),
    foreground: on('bottomAppBarSchemeColor'),
    elevation: firstOf(chosen('bottomAppBarElevation'), versions(null, appBarElevation)),
  },
  tabBar: {
    selected: tabColor('selected', 'tabBarItemSchemeColor'),
    unselected: tabColor(
      'unselected',
      'tabBarItemSchemeColor',
      'tabBarUnselectedItemSchemeColor',
      'tabBarUnselectedItemOpacity',
    ),
    overlay: tabColor('selected', 'tabBarItemSchemeColor'),
    indicator: firstOf(chosen('tabBarIndicatorSchemeColor'), tabColor('indicator')),
    divider: chosen('tabBarDividerColor'),
    indicatorWeight: chosen('tabBarIndicatorWeight'),
    indicatorTopRadius: chosen('tabBarIndicatorTopRadius'),
    indicatorSize: chosen('tabBarIndicatorSize'),
  },
  drawer: {
    background: chosen('drawerBackgroundSchemeColor'),
    item: firstOf(chosen('drawerUnselectedItemSchemeColor'), on('drawerBackgroundSchemeColor')),
    selectedItem: firstOf(chosen('drawerSelectedItemSchemeColor'), on('drawerIndicatorSchemeColor')),
    indicator: faded(orStandard(chosen('drawerIndicatorSchemeColor')), 'drawerIndicatorOpacity'),
    elevation: chosen('drawerElevation'),
    radius: radius('drawerBorderRadius'),
    width: chosen('drawerWidth'),
    indicatorWidth: firstOf(
      chosen('drawerIndicatorWidth'),
      option(['drawerWidth'], ({ drawerWidth }) => drawerWidth && drawerWidth - 24),
    ),
    indicatorRadius: radius('drawerIndicatorBorderRadius'),
  },
  bottomSheet: {
    background: chosen('bottomSheetSchemeColor'),
    modalBackground: chosen('bottomSheetModalSchemeColor'),
    elevation: chosen('bottomSheetElevation'),
    modalElevation: chosen('bottomSheetModalElevation'),
    radius: radius('bottomSheetBorderRadius'),
  },
  bottomNavigationBar: {
    background: faded(orStandard(chosen('bottomNavBarBackgroundSchemeColor')), 'bottomNavigationBarOpacity'),
    selectedIcon: chosen('bottomNavBarSelectedItemSchemeColor'),
    selectedLabel: chosen('bottomNavBarSelectedItemSchemeColor'),
    unselectedIcon: bottomNavigationUnselected,
    unselectedLabel: bottomNavigationUnselected,
    elevation: unlessPlain('bottomNavigationBarElevation'),
    showSelectedLabels: chosen('bottomNavShowSelectedLabels'),
    showUnselectedLabels: chosen('bottomNavShowUnselectedLabels'),
  },
  navigationBar: {
    background: faded(orStandard(chosen('navBarBackgroundSchemeColor')), 'navBarOpacity'),
    indicator: faded(orStandard(chosen('navBarIndicatorSchemeColor')), 'navBarIndicatorOpacity', 0.24),
    selectedIcon: chosen('navBarSelectedItemSchemeColor'),
    selectedLabel: chosen('navBarSelectedLabelSchemeColor'),
    unselectedIcon: navigationBarUnselected,
    unselectedLabel: navigationBarUnselected,
    elevation: unlessPlain('navigationBarElevation'),
    height: chosen('navBarHeight'),
    indicatorRadius: chosen('navBarIndicatorBorderRadius'),
    labelBehavior: chosen('navBarLabelBehavior'),
  },
  navigationRail: {
    background: faded(orStandard(chosen('navRailBackgroundSchemeColor')), 'navRailOpacity'),
    indicator: faded(orStandard(chosen('navRailIndicatorSchemeColor')), 'navRailIndicatorOpacity', 0.24),
    selectedIcon: chosen('navRailSelectedItemSchemeColor'),
    selectedLabel: chosen('navRailSelectedLabelSchemeColor'),
    unselectedIcon: navigationRailUnselected,
    unselectedLabel: navigationRailUnselected,
    elevation: unlessPlain('navigationRailElevation'),
    indicatorRadius: chosen('navRailIndicatorBorderRadius'),
    useIndicator: chosen('navRailUseIndicator'),
    labelType: chosen('navRailLabelType'),
  },
  divider: {
    color: versions(
      option(['useM2StyleDividerInM3'], (input) => (input.useM2StyleDividerInM3 ? 'divider' : null)),
      null,
    ),
  },
  systemNavigationBar: {
    background: faded(
      option(['sysNavBarStyle'], (input) => systemBarColors[input.sysNavBarStyle]),
      'sysSysNavBarOpacity',
    ),
    divider: option(['useSysNavDivider'], (input) => (input.useSysNavDivider ? 'shadow/20' : null)),
  },
};
