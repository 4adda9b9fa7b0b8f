import type { SchemeColorRole } from '../toolkit/theme/colorRoles';
import type { ComponentName, componentValues, PaletteColor } from '../toolkit/theme/componentValues';
import type { Brightness } from '../toolkit/theme/Theme';

/**
 * Colours that a theme has no name for. `accent` is the primary colour where it is text: moved so far that it can be
 * read on the page. A `deep` colour stands out from its role: darker in the light, lighter in the dark.
 * A `mark` is drawn on its role, as the thumb of a switch is: white wherever that stands out.
 */
export type EngineColor =
  | `deep-${SchemeColorRole}`
  | `mark-${SchemeColorRole}`
  | 'accent'
  | 'tintedInk'
  | 'tintedPaper'
  | 'materialSurface'
  | 'schemeAppBar'
  | 'onSchemeAppBar'
  | 'midPrimary'
  | 'systemBar';

/** A colour as the toolkit's table writes it, or one of the engine's. */
export type ComponentColor = PaletteColor | EngineColor | `${EngineColor}/${number}`;
type EngineColorDefault = ComponentColor | Record<Brightness, ComponentColor>;

type DefaultOf<Value> = Value extends { kind: 'color' }
  ? EngineColorDefault
  : Value extends { material3: infer Default }
    ? Default
    : never;
interface Versions<Default> {
  material3?: Default;
  material2?: Default;
}
type Defaults = {
  [Component in ComponentName]?: {
    [Name in keyof (typeof componentValues)[Component]]?: Versions<
      DefaultOf<(typeof componentValues)[Component][Name]>
    >;
  };
};

const both = <const Default>(value: Default) => ({ material3: value, material2: value });
const onlyMaterial2 = <const Default>(value: Default) => ({ material2: value });

/** Material 2 buttons in the size of Material 3. */
const fullButton = { radius: onlyMaterial2(20), height: onlyMaterial2(40), padding: onlyMaterial2(24) };
const fullDialog = {
  background: both('dialogBackground'),
  elevation: onlyMaterial2(6),
  radius: onlyMaterial2(28),
} as const;
const selection = { overlay: onlyMaterial2('primary') } as const;

/**
 * What components get while nothing is chosen for them, where that differs from plain Material. The look of Material 2
 * leans on that of Material 3.
 */
export const engineDefaults: Defaults = {
  elevatedButton: { ...fullButton, foreground: { material3: 'accent' } },
  filledButton: { radius: onlyMaterial2(20) },
  tonalButton: { radius: onlyMaterial2(20) },
  outlinedButton: {
    ...fullButton,
    foreground: both('accent'),
    outline: onlyMaterial2('primary'),
    pressedOutlineWidth: onlyMaterial2(2),
  },
  textButton: {
    foreground: both('accent'),
    radius: onlyMaterial2(20),
    height: onlyMaterial2(40),
    padding: onlyMaterial2(12),
  },
  iconButton: { selectedForeground: both('accent') },
  toggleButtons: {
    foreground: both('accent'),
    selectedBackground: both('primary'),
    selectedForeground: both('onPrimary'),
    outline: { material3: 'outline', material2: 'primary' },
    selectedOutline: { material3: 'outline', material2: 'primary' },
    radius: both(20),
    minimumSize: both(40),
  },
  segmentedButton: {
    background: both('surface'),
    selectedBackground: onlyMaterial2('primary'),
    selectedForeground: onlyMaterial2('onPrimary'),
    outline: onlyMaterial2('primary'),
  },
  switch: {
    ...selection,
    selectedTrack: onlyMaterial2('primary/50'),
    selectedThumb: { material3: 'mark-primary', material2: 'primary' },
    touchedThumb: onlyMaterial2('primary'),
  },
  checkBox: { ...selection, selectedFill: onlyMaterial2('primary'), check: both('mark-primary') },
  radio: { ...selection, selected: onlyMaterial2('primary') },
  textField: {
    focusedLabel: both('accent'),
    focusedIcon: { material3: 'onSurface', material2: 'primary' },
    radius: onlyMaterial2(10),
  },
  chip: {
    background: onlyMaterial2('primary/12'),
    selectedBackground: onlyMaterial2('primary/30'),
    deleteIcon: both('onSurface'),
    radius: onlyMaterial2(8),
  },
  card: { radius: onlyMaterial2(12) },
  popupMenu: { background: both('surface'), elevation: onlyMaterial2(6) },
  menu: {
    background: both('surface'),
    paddingTop: both(0),
    paddingBottom: both(0),
  },
  tooltip: {
    radius: both(8),
  },
  dialog: fullDialog,
  datePicker: fullDialog,
  timePicker: { ...fullDialog, elementRadius: onlyMaterial2(8) },
  snackBar: {
    background: both({ light: 'deep-primary/95', dark: 'deep-primary/93' }),
    foreground: both('onInverseSurface'),
    action: onlyMaterial2('inversePrimary'),
    elevation: both(4),
  },
  tabBar: { selected: { material3: 'accent' } },
  drawer: {
    background: both('surface'),
    indicator: both('secondaryContainer'),
    radius: onlyMaterial2(16),
    width: { material3: 360 },
  },
  bottomSheet: {
    background: both('surface'),
    modalBackground: both('surface'),
    elevation: onlyMaterial2(4),
    modalElevation: { material3: 2, material2: 8 },
    radius: onlyMaterial2(28),
  },
  bottomNavigationBar: {
    background: both('background'),
    selectedIcon: both('accent'),
    selectedLabel: both('accent'),
    unselectedIcon: both({ light: '#000000/54', dark: '#ffffff/70' }),
    unselectedLabel: both({ light: '#000000/54', dark: '#ffffff/70' }),
    elevation: both(0),
  },
  navigationBar: {
    background: onlyMaterial2('surfaceVariant'),
    indicator: both('primary/24'),
    selectedIcon: both('accent'),
    selectedLabel: both('accent'),
    unselectedIcon: both('onSurface'),
    unselectedLabel: both('onSurface'),
  },
  navigationRail: {
    background: both('background'),
    indicator: both('primary/24'),
    selectedIcon: both('accent'),
    selectedLabel: both('accent'),
    unselectedIcon: both('onSurface'),
    unselectedLabel: both('onSurface'),
  },
  listTile: { selected: both('accent') },
};
