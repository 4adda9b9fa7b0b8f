import type { SchemeColorRole } from './colorRoles';
import type { Brightness, ThemeColorName } from './Theme';

type NamedColor = SchemeColorRole | ThemeColorName;
/** A colour by its name in the theme or as a hex value, with its opacity in percent after the slash: `onSurface/12`. */
export type PaletteColor = NamedColor | `${NamedColor}/${number}` | `#${string}` | 'clear';
/** Some Material 2 components take another colour in dark themes. */
export type ColorDefault = PaletteColor | Record<Brightness, PaletteColor>;

/** Makes values of one kind, with their defaults in Material 3 and, if it differs, in Material 2. */
const ofKind =
  <Kind extends string, Default>(kind: Kind) =>
  (material3: Default, material2 = material3) => ({ kind, material3, material2 });

const color = ofKind<'color', ColorDefault>('color');
const length = ofKind<'length', number>('length');
/** How far a surface is raised above the page, in Material's unit of one pixel. */
const elevation = ofKind<'elevation', number>('elevation');
const time = ofKind<'time', number>('time');
const flag = ofKind<'flag', boolean>('flag');
const choice = <const Name extends string>(names: readonly Name[], material3: Name, material2 = material3) => ({
  kind: 'choice' as const,
  names,
  material3,
  material2,
});

/** Shadows can't be seen in dark themes, so Material 2 makes raised surfaces lighter there. */
const lighterInDark = { light: 'clear', dark: 'onSurface' } as const;

/** A corner radius that makes both ends half circles, whatever the height. */
export const STADIUM = 999;

/**
 * The values of all components, with Material's defaults. `ThemeScope` writes each colour, length, elevation and time
 * as a custom property (`--elevated-button-background`); flags and choices reach the components through `useLook()`.
 *
 * Colours are for the resting state unless their name says otherwise. An `overlay` is laid over a component with the
 * theme's hover, focus and pressed opacity. `elevation` casts a shadow in the colour `shadow` and, in Material 3, tints
 * the surface with `tint`.
 */
export const componentValues = {
  elevatedButton: {
    background: color('surface', 'primary'),
    foreground: color('primary', 'onPrimary'),
    overlay: color('primary', 'onPrimary'),
    disabledBackground: color('onSurface/12'),
    disabledForeground: color('onSurface/38'),
    shadow: color('shadow'),
    tint: color('surfaceTint', lighterInDark),
    elevation: elevation(1, 2),
    radius: length(STADIUM, 4),
    height: length(40, 36),
    padding: length(24, 16),
  },
  filledButton: {
    background: color('primary'),
    foreground: color('onPrimary'),
    overlay: color('onPrimary'),
    disabledBackground: color('onSurface/12'),
    disabledForeground: color('onSurface/38'),
    radius: length(STADIUM),
    height: length(40),
    padding: length(24),
  },
  tonalButton: {
    background: color('secondaryContainer'),
    foreground: color('onSecondaryContainer'),
    overlay: color('onSecondaryContainer'),
    disabledBackground: color('onSurface/12'),
    disabledForeground: color('onSurface/38'),
    radius: length(STADIUM),
    height: length(40),
    padding: length(24),
  },
  outlinedButton: {
    foreground: color('primary'),
    overlay: color('primary'),
    outline: color('outline', 'onSurface/12'),
    disabledForeground: color('onSurface/38'),
    disabledOutline: color('onSurface/12'),
    outlineWidth: length(1),
    pressedOutlineWidth: length(1),
    radius: length(STADIUM, 4),
    height: length(40, 36),
    padding: length(24, 16),
  },
  textButton: {
    foreground: color('primary'),
    overlay: color('primary'),
    disabledForeground: color('onSurface/38'),
    radius: length(STADIUM, 4),
    height: length(40, 36),
    padding: length(12, 8),
  },
  iconButton: {
    foreground: color('onSurfaceVariant', 'onSurface'),
    selectedForeground: color('primary'),
    disabledForeground: color('onSurface/38'),
    size: length(40, 48),
    radius: length(STADIUM),
  },
  toggleButtons: {
    foreground: color('onSurface', 'onSurface/87'),
    selectedBackground: color('primary/12'),
    selectedForeground: color('primary'),
    disabledForeground: color('onSurface/38'),
    outline: color('onSurface/12'),
    selectedOutline: color('onSurface/12'),
    disabledOutline: color('onSurface/12'),
    outlineWidth: length(1),
    radius: length(0),
    minimumSize: length(48),
  },
  segmentedButton: {
    background: color('clear'),
    /** Material's own guide says `onSurface`. */
    foreground: color('primary'),
    selectedBackground: color('secondaryContainer'),
    selectedForeground: color('onSecondaryContainer'),
    disabledForeground: color('onSurface/38'),
    outline: color('outline'),
    disabledOutline: color('onSurface/12'),
    outlineWidth: length(1),
    radius: length(STADIUM),
    height: length(40),
  },
  floatingButton: {
    background: color('primaryContainer', 'secondary'),
    foreground: color('onPrimaryContainer', 'onSecondary'),
    overlay: color('onPrimaryContainer', 'onSecondary'),
    elevation: elevation(6),
    radius: length(16, STADIUM),
    smallRadius: length(12, STADIUM),
    largeRadius: length(28, STADIUM),
    extendedRadius: length(16, STADIUM),
  },
  switch: {
    track: color('surfaceVariant', 'onSurface/38'),
    thumb: color('outline', { light: 'surface', dark: 'inverseSurface' }),
    outline: color('outline', 'clear'),
    selectedTrack: color('primary', 'secondary/50'),
    selectedThumb: color('onPrimary', 'secondary'),
    /** The thumb of a switch that is on, while it is hovered, focused or pressed. */
    touchedThumb: color('primaryContainer', 'secondary'),
    selectedIcon: color('onPrimaryContainer', 'clear'),
    disabledTrack: color('surfaceVariant/12', 'onSurface/12'),
    disabledThumb: color('onSurface/38', { light: 'surface', dark: 'secondaryHeader' }),
    disabledSelectedTrack: color('onSurface/12'),
    disabledSelectedThumb: color('surface', { light: 'surface', dark: 'secondaryHeader' }),
    overlay: color('primary', 'secondary'),
    trackWidth: length(52, 34),
    trackHeight: length(32, 14),
    outlineWidth: length(2, 0),
    thumbSize: length(16, 20),
    selectedThumbSize: length(24, 20),
    thumbElevation: elevation(0, 1),
  },
  checkBox: {
    outline: color('onSurfaceVariant', 'onSurface/60'),
    selectedFill: color('primary', 'secondary'),
    check: color('onPrimary', 'onSecondary'),
    error: color('error'),
    disabledOutline: color('onSurface/38'),
    disabledFill: color('onSurface/38'),
    overlay: color('primary', 'secondary'),
    radius: length(2, 1),
  },
  radio: {
    ring: color('onSurfaceVariant', 'onSurface/60'),
    selected: color('primary', 'secondary'),
    disabled: color('onSurface/38'),
    overlay: color('primary', 'secondary'),
  },
  slider: {
    activeTrack: color('primary'),
    track: color('surfaceVariant', 'primary/24'),
    thumb: color('primary'),
    tick: color('onSurfaceVariant/38', 'primary/54'),
    activeTick: color('onPrimary/38', 'onPrimary/54'),
    overlay: color('primary'),
    disabledTrack: color('onSurface/12'),
    disabledActiveTrack: color('onSurface/38', 'onSurface/32'),
    disabledThumb: color('onSurface/38'),
    indicator: color('primary', 'onSurface/60'),
    indicatorText: color('onPrimary', 'surface'),
    trackHeight: length(4),
    indicatorShape: choice(['rectangular', 'drop'], 'drop', 'rectangular'),
    showIndicator: choice(['onlyForDiscrete', 'onlyForContinuous', 'always', 'never'], 'onlyForDiscrete'),
  },
  textField: {
    fill: color('surfaceVariant', 'onSurface/4'),
    border: color('outline', 'onSurface/38'),
    hoveredBorder: color('onSurface', 'onSurface/87'),
    focusedBorder: color('primary'),
    errorBorder: color('error'),
    disabledBorder: color('onSurface/12'),
    text: color('onSurface'),
    label: color('onSurfaceVariant', 'onSurface/60'),
    focusedLabel: color('primary'),
    hint: color('onSurfaceVariant', 'hint'),
    help: color('onSurfaceVariant', 'onSurface/60'),
    icon: color('onSurfaceVariant', 'onSurface/54'),
    focusedIcon: color('onSurfaceVariant', 'primary'),
    cursor: color('primary'),
    borderWidth: length(1),
    focusedBorderWidth: length(2),
    radius: length(4),
    filled: flag(false),
    borderType: choice(['outline', 'underline'], 'underline'),
    unfocusedHasBorder: flag(true),
    focusedHasBorder: flag(true),
  },
  dropdown: {
    background: color('surface', 'canvas'),
    tint: color('surfaceTint', lighterInDark),
    elevation: elevation(3, 8),
    radius: length(4),
  },
  chip: {
    background: color('surface', 'onSurface/12'),
    foreground: color('onSurfaceVariant', 'onSurface/87'),
    icon: color('primary', 'onSurface/87'),
    selectedBackground: color('secondaryContainer', 'onSurface/24'),
    selectedForeground: color('onSecondaryContainer', 'onSurface/87'),
    deleteIcon: color('onSurfaceVariant', 'onSurface/54'),
    outline: color('outline', 'clear'),
    selectedOutline: color('clear'),
    disabledBackground: color('clear', 'onSurface/8'),
    disabledForeground: color('onSurface/38'),
    radius: length(8, STADIUM),
    height: length(32),
  },
  card: {
    background: color('surface', 'card'),
    tint: color('surfaceTint', lighterInDark),
    shadow: color('shadow'),
    outline: color('outlineVariant', 'onSurface/12'),
    elevation: elevation(1),
    radius: length(12, 4),
    margin: length(4),
  },
  popupMenu: {
    background: color('surface', 'canvas'),
    foreground: color('onSurface'),
    tint: color('surfaceTint', lighterInDark),
    elevation: elevation(3, 8),
    radius: length(4),
  },
  menu: {
    background: color('surface'),
    tint: color('surfaceTint', lighterInDark),
    shadow: color('shadow'),
    elevation: elevation(3),
    radius: length(4),
    paddingStart: length(0),
    paddingEnd: length(0),
    paddingTop: length(8),
    paddingBottom: length(8),
  },
  menuBar: {
    background: color('surface'),
    tint: color('surfaceTint', lighterInDark),
    shadow: color('shadow'),
    elevation: elevation(3),
    radius: length(4),
  },
  menuItem: {
    background: color('clear'),
    foreground: color('onSurface'),
    indicator: color('onSurface/8'),
    indicatorForeground: color('onSurface'),
    indicatorRadius: length(0),
    height: length(48),
  },
  tooltip: {
    background: color({ light: '#616161/90', dark: '#ffffff/90' }),
    foreground: color({ light: '#ffffff', dark: '#000000' }),
    radius: length(4),
    waitTime: time(0),
    /** How long a tooltip stays after a long press. `leaveTime` counts from when the mouse has left. */
    showTime: time(1500),
    leaveTime: time(100),
  },
  dialog: {
    background: color('surface', 'dialogBackground'),
    title: color('onSurface'),
    text: color('onSurfaceVariant', 'onSurface'),
    tint: color('surfaceTint', lighterInDark),
    shadow: color('clear', 'shadow'),
    elevation: elevation(6, 24),
    radius: length(28, 4),
  },
  datePicker: {
    background: color('surface', 'dialogBackground'),
    tint: color('surfaceTint', lighterInDark),
    header: color('clear', { light: 'primary', dark: 'clear' }),
    headerForeground: color('onSurfaceVariant', { light: 'onPrimary', dark: 'onSurface' }),
    day: color('onSurface'),
    today: color('primary'),
    selectedDay: color('primary'),
    selectedDayForeground: color('onPrimary'),
    elevation: elevation(6, 24),
    radius: length(28, 4),
  },
  timePicker: {
    background: color('surface', 'dialogBackground'),
    tint: color('surfaceTint', lighterInDark),
    dial: color('surfaceVariant', 'onSurface/12'),
    hand: color('primary'),
    element: color('surfaceVariant', 'onSurface/12'),
    selectedElement: color('primaryContainer', 'primary/12'),
    selectedElementForeground: color('onPrimaryContainer', 'primary'),
    elevation: elevation(6, 24),
    radius: length(28, 4),
    elementRadius: length(8, 4),
    themedTextFields: flag(false),
  },
  snackBar: {
    background: color('inverseSurface', { light: 'onSurface/80', dark: 'onSurface' }),
    foreground: color('onInverseSurface', 'surface'),
    action: color('inversePrimary', 'secondary'),
    elevation: elevation(6),
    /** The corner radius of a floating snack bar. */
    radius: length(4),
    /** The corner radius of a snack bar that fills the lower edge of the screen. */
    fixedRadius: length(0),
  },
  banner: {
    background: color('surface'),
    foreground: color('onSurface'),
    elevation: elevation(0),
  },
  appBar: {
    background: color('surface', { light: 'primary', dark: 'surface' }),
    foreground: color('onSurface', { light: 'onPrimary', dark: 'onSurface' }),
    icons: color('onSurface', { light: 'onPrimary', dark: 'onSurface' }),
    actionIcons: color('onSurfaceVariant', { light: 'onPrimary', dark: 'onSurface' }),
    tint: color('surfaceTint', lighterInDark),
    shadow: color('clear', 'shadow'),
    elevation: elevation(0, 4),
    scrolledElevation: elevation(3, 4),
    height: length(64, 56),
    /** Darkens the part of the app bar that lies behind the phone's status bar. */
    statusLine: color('clear', 'shadow/25'),
  },
  bottomAppBar: {
    background: color('surface'),
    foreground: color('onSurface'),
    tint: color('surfaceTint', lighterInDark),
    shadow: color('clear', 'shadow'),
    elevation: elevation(3, 8),
    height: length(80, 56),
  },
  tabBar: {
    selected: color('primary', { light: 'onPrimary', dark: 'onSurface' }),
    unselected: color('onSurfaceVariant', { light: 'onPrimary/70', dark: 'onSurface/70' }),
    indicator: color('primary', 'indicator'),
    divider: color('surfaceVariant', 'clear'),
    overlay: color('primary', { light: 'onPrimary', dark: 'onSurface' }),
    indicatorWeight: length(3, 2),
    indicatorTopRadius: length(3, 0),
    indicatorSize: choice(['tab', 'label'], 'label', 'tab'),
  },
  drawer: {
    background: color('surface', 'canvas'),
    tint: color('surfaceTint', lighterInDark),
    shadow: color('clear', 'shadow'),
    item: color('onSurfaceVariant'),
    selectedItem: color('onSecondaryContainer'),
    indicator: color('secondaryContainer'),
    elevation: elevation(1, 16),
    radius: length(16, 0),
    width: length(304),
    indicatorWidth: length(336, 280),
    indicatorRadius: length(STADIUM),
  },
  bottomSheet: {
    background: color('surface', 'canvas'),
    modalBackground: color('surface', 'canvas'),
    tint: color('surfaceTint', lighterInDark),
    shadow: color('clear', 'shadow'),
    handle: color('onSurfaceVariant/40'),
    elevation: elevation(1, 0),
    modalElevation: elevation(1, 0),
    radius: length(28, 0),
  },
  bottomNavigationBar: {
    background: color('canvas'),
    selectedIcon: color({ light: 'primary', dark: 'secondary' }),
    selectedLabel: color({ light: 'primary', dark: 'secondary' }),
    unselectedIcon: color('unselected'),
    unselectedLabel: color('unselected'),
    elevation: elevation(8),
    showSelectedLabels: flag(true),
    showUnselectedLabels: flag(true),
  },
  navigationBar: {
    background: color('surface'),
    tint: color('surfaceTint', 'onSurface'),
    shadow: color('clear', 'shadow'),
    indicator: color('secondaryContainer', 'secondary/24'),
    selectedIcon: color('onSecondaryContainer', 'onSurface'),
    selectedLabel: color('onSurface'),
    unselectedIcon: color('onSurfaceVariant', 'onSurface'),
    unselectedLabel: color('onSurfaceVariant', 'onSurface'),
    elevation: elevation(3, 0),
    height: length(80),
    indicatorRadius: length(STADIUM),
    labelBehavior: choice(['alwaysShow', 'alwaysHide', 'onlyShowSelected'], 'alwaysShow'),
  },
  navigationRail: {
    background: color('surface'),
    indicator: color('secondaryContainer', 'secondary/24'),
    selectedIcon: color('onSecondaryContainer', 'primary'),
    selectedLabel: color('onSurface', 'primary'),
    unselectedIcon: color('onSurfaceVariant', 'onSurface/64'),
    unselectedLabel: color('onSurface', 'onSurface/64'),
    elevation: elevation(0),
    indicatorRadius: length(STADIUM),
    useIndicator: flag(true, false),
    labelType: choice(['none', 'selected', 'all'], 'none'),
  },
  listTile: {
    title: color('onSurface', 'onSurface/87'),
    subtitle: color('onSurfaceVariant', 'onSurface/54'),
    icon: color('onSurfaceVariant', 'onSurface/45'),
    selected: color('primary'),
    disabled: color('onSurface/38'),
    leadingWidth: length(24, 40),
    paddingStart: length(16),
    paddingEnd: length(24, 16),
  },
  divider: {
    color: color('outlineVariant', 'divider'),
    thickness: length(1, 0.5),
  },
  progress: {
    indicator: color('primary'),
    linearTrack: color('surfaceVariant', 'primary/24'),
    trackHeight: length(4),
  },
  badge: {
    background: color('error'),
    foreground: color('onError'),
  },
  avatar: {
    background: color('primaryContainer', { light: 'primaryDark', dark: 'primaryLight' }),
    foreground: color('onPrimaryContainer', 'onPrimary'),
  },
  /** The phone's own navigation bar at the lower edge, as simulated devices show it. */
  systemNavigationBar: {
    background: color('background'),
    divider: color('clear'),
  },
};

export type ComponentName = keyof typeof componentValues;

type Effective<Of> = Of extends { kind: 'choice'; names: readonly (infer Name)[] }
  ? Name
  : Of extends { kind: 'flag' }
    ? boolean
    : number;
type EffectiveValues<Of> = { [Key in keyof Of]: Effective<Of[Key]> };
/** The values that a theme gives to each component. Colours are `Argb` numbers. */
export type ComponentValues = { [Name in ComponentName]: EffectiveValues<(typeof componentValues)[Name]> };

type Switches<Of> = {
  [Key in keyof Of as Of[Key] extends { kind: 'flag' | 'choice' } ? Key : never]: Effective<Of[Key]>;
};
/** The flags and choices of each component, which custom properties can't express. */
export type ComponentSwitches = { [Name in ComponentName]: Switches<(typeof componentValues)[Name]> };
