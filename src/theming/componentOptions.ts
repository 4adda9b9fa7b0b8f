import type { SchemeColorRole } from '../toolkit/theme/colorRoles';
import { type ComponentName, type componentValues, STADIUM } from '../toolkit/theme/componentValues';
import { contrastingRole } from './contrastingRole';
import type { EngineSpec } from './engineDefaults';
import type { AppBarStyle, SystemNavBarStyle, TabBarStyle } from './enumerations';
import { effectiveDefaultRadius } from './platformRules';
import type { ThemeInput } from './ThemeInput';

type SettingName = Exclude<keyof ThemeInput, 'brightness'>;
type Chosen = EngineSpec | number | string | boolean | null | undefined;

/** Where a value of a component comes from. */
export interface Option {
  settings: readonly SettingName[];
  /** No value leaves the default in force. The engine's own default is given where it has one. */
  choose(input: ThemeInput, standard: Chosen): Chosen;
}

type KeysOf<Value> = { [Name in SettingName]: ThemeInput[Name] extends Value ? Name : never }[SettingName];
type RoleSetting = KeysOf<SchemeColorRole | null>;
type NumberSetting = KeysOf<number | null>;
type FlagSetting = KeysOf<boolean>;

const chosen = (name: SettingName): Option => ({ settings: [name], choose: (input) => input[name] });

const firstOf = (...options: readonly Option[]): Option => ({
  settings: options.flatMap(({ settings }) => settings),
  choose: (input, standard) => {
    for (const option of options) {
      const value = option.choose(input, standard);
      if (value != null) return value;
    }
    return null;
  },
});

/** For Material 3 and for Material 2. */
const versions = (material3: Option | null, material2: Option | null): Option => ({
  settings: [...(material3?.settings ?? []), ...(material2?.settings ?? [])],
  choose: (input, standard) => (input.useMaterial3 ? material3 : material2)?.choose(input, standard),
});

/** Text or icons on the colour of a role. */
const on = (name: RoleSetting): Option => ({
  settings: [name],
  choose: (input) => input[name] && contrastingRole[input[name]],
});

const percent = (opacity: number) => Math.round(opacity * 1000) / 10;

/** A fixed share of the role's colour. */
const tintOf = (name: RoleSetting, opacity: number): Option => ({
  settings: [name],
  choose: (input) => input[name] && `${input[name]}/${percent(opacity)}`,
});

const standard: Option = { settings: [], choose: (_, value) => value };
const orStandard = (option: Option) => firstOf(option, standard);

/** The colour in the opacity that is set for it, or else in the usual one. Plain Material colours stay as they are. */
const faded = (color: Option, opacity: NumberSetting, usual = 1): Option => ({
  settings: [...color.settings, opacity],
  choose: (input, value) => {
    const spec = color.choose(input, value);
    const share = input[opacity] ?? usual;
    return spec == null || share === 1 ? spec : `${String(spec).split('/')[0] as SchemeColorRole}/${percent(share)}`;
  },
});

const globalRadius: Option = {
  settings: ['defaultRadius', 'defaultRadiusAdaptive', 'adaptiveRadius'],
  choose: effectiveDefaultRadius,
};
const radius = (name: NumberSetting) => firstOf(chosen(name), globalRadius);
const thinBorder = (name: NumberSetting) => firstOf(chosen(name), chosen('thinBorderWidth'));
const thickBorder = (name: NumberSetting) => firstOf(chosen(name), chosen('thickBorderWidth'));

const inked = (color: Option) => ({ foreground: color, overlay: color });
const outlined = (color: Option) => ({ outline: color, selectedOutline: color });

/** Items that aren't selected, less bright if wanted. */
const unselected = (color: RoleSetting, selected: RoleSetting, mute: FlagSetting): Option => ({
  settings: [color, selected, mute],
  choose: (input, value) => {
    const themed = value != null || input[color] || input[selected];
    if (!input[mute] || !themed) return input[color];
    return input[color] ? `${input[color]}/64` : 'unselected';
  },
});

/** A switch, box or ring that is off, in the colour that it has when it is on. */
const coloredWhileOff = (color: RoleSetting, opacity = 1): Option => ({
  settings: ['unselectedToggleIsColored', color],
  choose: (input) => (input.unselectedToggleIsColored ? `${input[color] ?? 'primary'}/${percent(opacity)}` : null),
});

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
const appBarElevation: Option = { settings: ['appBarElevation'], choose: (input) => input.appBarElevation ?? 0 };
const appBarForeground: Option = { settings: appBarSettings, choose: (input) => appBarLook(input).foreground };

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
    forBackground: () => ({ selected: 'primary', unselected: 'onSurface/70', indicator: 'primary' }),
    toolkitDefault: () => ({}),
    universal: () => inked('midPrimary'),
  };
  const item = input.tabBarItemSchemeColor;
  if (!item) return ofStyle[style]();
  const unselected = input.tabBarUnselectedItemSchemeColor ?? (input.useMaterial3 ? 'onSurfaceVariant' : item);
  const opacity = input.tabBarUnselectedItemOpacity ?? (input.useMaterial3 ? 1 : 0.7);
  return { ...ofStyle[style](), selected: item, unselected: `${unselected}/${percent(opacity)}` };
}
const tabColor = (name: keyof TabColors, ...settings: SettingName[]): Option => ({
  settings: ['tabBarStyle', ...appBarSettings, ...settings],
  choose: (input) => tabColors(input)[name],
});

/** How strongly the base colour fills a text field, 0 to 1. */
function fillOpacity({ inputDecoratorBackgroundAlpha: alpha, useMaterial3, brightness }: ThemeInput): number {
  return (alpha ?? (useMaterial3 ? 255 : brightness === 'light' ? 13 : 20)) / 255;
}
const fieldColor = (input: ThemeInput) => input.inputDecoratorSchemeColor ?? 'primary';
const fieldFill: Option = {
  settings: ['inputDecoratorSchemeColor', 'inputDecoratorBackgroundAlpha'],
  choose: (input) => {
    const base = input.inputDecoratorSchemeColor ?? (input.useMaterial3 ? 'surfaceVariant' : 'primary');
    return `${base}/${percent(fillOpacity(input))}`;
  },
};
/** Text on a field whose own colour covers the page. */
const onFieldFill: Option = {
  settings: fieldFill.settings,
  choose: (input) =>
    input.inputDecoratorSchemeColor && input.inputDecoratorIsFilled && fillOpacity(input) > 0.5
      ? contrastingRole[input.inputDecoratorSchemeColor]
      : null,
};
const fieldBorder = firstOf(chosen('inputDecoratorBorderSchemeColor'), chosen('inputDecoratorSchemeColor'));
const unfocusedFieldBorder: Option = {
  settings: ['inputDecoratorUnfocusedBorderIsColored', ...fieldBorder.settings],
  choose: (input) =>
    input.inputDecoratorUnfocusedBorderIsColored
      ? `${input.inputDecoratorBorderSchemeColor ?? fieldColor(input)}/60`
      : null,
};

const floatingButtonRadius: Option = {
  settings: ['fabUseShape', 'fabAlwaysCircular', 'fabBorderRadius', ...globalRadius.settings],
  choose: (input) => {
    if (!input.fabUseShape) return null;
    if (input.fabAlwaysCircular) return STADIUM;
    return input.fabBorderRadius ?? effectiveDefaultRadius(input) ?? (input.useMaterial3 ? null : 16);
  },
};

const sliderIndicator: Option = {
  settings: ['sliderIndicatorSchemeColor', 'sliderBaseSchemeColor', 'sliderValueTinted'],
  choose: (input) => {
    const color = input.sliderIndicatorSchemeColor ?? input.sliderBaseSchemeColor;
    return input.sliderValueTinted ? `deep-${color ?? 'primary'}/93` : color;
  },
};
const sliderIndicatorText: Option = {
  settings: sliderIndicator.settings,
  choose: (input) => {
    if (input.sliderValueTinted) return 'tintedPaper';
    const color = input.sliderIndicatorSchemeColor ?? input.sliderBaseSchemeColor;
    return color && contrastingRole[color];
  },
};

const tooltipRole = faded(chosen('tooltipSchemeColor'), 'tooltipOpacity');
/** Dark on a light page and light on a dark one, or the other way round. */
const tooltipBackground: Option = {
  settings: ['tooltipsMatchBackground'],
  choose: (input) => {
    if (input.useSubThemes) return input.tooltipsMatchBackground ? 'tintedPaper/95' : 'tintedInk/95';
    if (!input.tooltipsMatchBackground) return null;
    return input.brightness === 'light' ? '#fcfcfc/94' : '#444444/93';
  },
};
const tooltipForeground: Option = {
  settings: tooltipBackground.settings,
  choose: (input) => {
    if (input.useSubThemes) return input.tooltipsMatchBackground ? 'tintedInk' : 'tintedPaper';
    return input.tooltipsMatchBackground ? 'onSurface' : null;
  },
};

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
/** Navigation that keeps to the toolkit's defaults keeps its height, too. */
const unlessPlain = (name: NumberSetting): Option => ({
  settings: [name],
  choose: (input) => (input.useToolkitDefaults ? null : input[name]),
});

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

/** Which settings each value of a component follows. What isn't listed always has its default. */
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
      on('switchSchemeColor'),
      firstOf(chosen('switchThumbSchemeColor'), chosen('switchSchemeColor')),
    ),
    touchedThumb: firstOf(chosen('switchThumbSchemeColor'), versions(null, chosen('switchSchemeColor'))),
    overlay: chosen('switchSchemeColor'),
  },
  checkBox: {
    outline: coloredWhileOff('checkboxSchemeColor'),
    selectedFill: chosen('checkboxSchemeColor'),
    check: on('checkboxSchemeColor'),
    overlay: chosen('checkboxSchemeColor'),
  },
  radio: {
    ring: coloredWhileOff('radioSchemeColor'),
    selected: chosen('radioSchemeColor'),
    overlay: chosen('radioSchemeColor'),
  },
  slider: {
    track: tintOf('sliderBaseSchemeColor', 0.24),
    activeTrack: chosen('sliderBaseSchemeColor'),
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
    background: firstOf(tooltipRole, tooltipBackground),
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
    background: faded({ settings: appBarSettings, choose: (input) => appBarLook(input).background }, 'appBarOpacity'),
    foreground: appBarForeground,
    icons: appBarForeground,
    actionIcons: appBarForeground,
    elevation: appBarElevation,
    scrolledElevation: versions(chosen('appBarScrolledUnderElevation'), appBarElevation),
    statusLine: {
      settings: ['transparentStatusBar'],
      choose: (input) => (input.transparentStatusBar ? 'clear' : 'shadow/25'),
    },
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
    indicatorWidth: firstOf(chosen('drawerIndicatorWidth'), {
      settings: ['drawerWidth'],
      choose: (input) => input.drawerWidth && input.drawerWidth - 24,
    }),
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
    color: {
      settings: ['useM2StyleDividerInM3'],
      choose: (input) => (input.useM2StyleDividerInM3 ? 'divider' : null),
    },
  },
  systemNavigationBar: {
    background: faded(
      { settings: ['sysNavBarStyle'], choose: (input) => systemBarColors[input.sysNavBarStyle] },
      'sysSysNavBarOpacity',
    ),
    divider: { settings: ['useSysNavDivider'], choose: (input) => (input.useSysNavDivider ? 'shadow/20' : null) },
  },
};
