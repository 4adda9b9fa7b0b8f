import { type Argb, withOpacity } from '../../toolkit/theme/color';
import type { SchemeColorRole } from '../../toolkit/theme/colorRoles';
import type { ComponentName, componentValues } from '../../toolkit/theme/componentValues';
import type { Theme, ThemeColorName } from '../../toolkit/theme/Theme';

type ColorsOf<Component extends ComponentName> = {
  [Name in keyof (typeof componentValues)[Component]]: (typeof componentValues)[Component][Name] extends {
    kind: 'color';
  }
    ? `${Component}-${Name & string}`
    : never;
}[keyof (typeof componentValues)[Component]];

/** The name of a theme colour, or of a component's colour such as `dialog-background`. */
export type ColorName = SchemeColorRole | ThemeColorName | { [Name in ComponentName]: ColorsOf<Name> }[ComponentName];

export function colorIn({ colors, themeColors, components }: Theme, name: ColorName): Argb {
  const [first, value] = name.split('-') as [string, string?];
  const groups = components as unknown as Record<string, Record<string, Argb>>;
  if (value) return groups[first]![value]!;
  return colors[first as SchemeColorRole] ?? themeColors[first as ThemeColorName];
}

export interface ColorCardProps {
  /** The text on the card, with line breaks where it needs them. */
  label: string;
  /** The colour's name, or a function that computes a colour without one. */
  color: ColorName | ((theme: Theme) => Argb);
  /** The colour of the label. If it is missing or can't be read, the label is black or white. */
  textColor?: ColorName;
  /** The card shows a warning if this colour is too light for a dark theme, or too dark for a light one. */
  checks?: ColorName;
  /** Gives the card a shadow in Material 3. */
  isRaised?: boolean;
}

export const schemeColorCards: readonly ColorCardProps[] = [
  { label: 'Primary', color: 'primary', textColor: 'onPrimary' },
  { label: 'on\nPrimary', color: 'onPrimary', textColor: 'primary' },
  { label: 'Primary\nContainer', color: 'primaryContainer', textColor: 'onPrimaryContainer' },
  { label: 'onPrimary\nContainer', color: 'onPrimaryContainer', textColor: 'primaryContainer' },
  { label: 'Secondary', color: 'secondary', textColor: 'onSecondary' },
  { label: 'on\nSecondary', color: 'onSecondary', textColor: 'secondary' },
  { label: 'Secondary\nContainer', color: 'secondaryContainer', textColor: 'onSecondaryContainer' },
  { label: 'on\nSecondary\nContainer', color: 'onSecondaryContainer', textColor: 'secondaryContainer' },
  { label: 'Tertiary', color: 'tertiary', textColor: 'onTertiary' },
  { label: 'on\nTertiary', color: 'onTertiary', textColor: 'tertiary' },
  { label: 'Tertiary\nContainer', color: 'tertiaryContainer', textColor: 'onTertiaryContainer' },
  { label: 'on\nTertiary\nContainer', color: 'onTertiaryContainer', textColor: 'tertiaryContainer' },
  { label: 'Error', color: 'error', textColor: 'onError' },
  { label: 'on\nError', color: 'onError', textColor: 'error' },
  { label: 'Error\nContainer', color: 'errorContainer', textColor: 'onErrorContainer' },
  { label: 'onError\nContainer', color: 'onErrorContainer', textColor: 'errorContainer' },
  { label: 'Background', color: 'background', textColor: 'onBackground', checks: 'background' },
  { label: 'on\nBackground', color: 'onBackground', textColor: 'background' },
  { label: 'Surface', color: 'surface', textColor: 'onSurface', checks: 'surface' },
  { label: 'on\nSurface', color: 'onSurface', textColor: 'surface' },
  { label: 'Surface\nVariant', color: 'surfaceVariant', textColor: 'onSurfaceVariant' },
  { label: 'onSurface\nVariant', color: 'onSurfaceVariant', textColor: 'surfaceVariant' },
  { label: 'Outline', color: 'outline' },
  { label: 'Outline\nVariant', color: 'outlineVariant' },
  { label: 'Shadow', color: 'shadow' },
  { label: 'Scrim', color: 'scrim' },
  { label: 'Inverse\nSurface', color: 'inverseSurface', textColor: 'onInverseSurface' },
  { label: 'onInverse\nSurface', color: 'onInverseSurface', textColor: 'inverseSurface' },
  { label: 'Inverse\nPrimary', color: 'inversePrimary', textColor: 'inverseSurface' },
  { label: 'Surface\nTint', color: 'surfaceTint', textColor: 'onPrimary' },
];

export const themeColorCards: readonly ColorCardProps[] = [
  { label: 'Primary\nColor', color: 'primaryColor' },
  { label: 'Primary\nDark', color: 'primaryDark' },
  { label: 'Primary\nLight', color: 'primaryLight' },
  { label: 'Secondary\nHeader', color: 'secondaryHeader' },
  { label: 'Canvas', color: 'canvas', checks: 'background' },
  { label: 'Card', color: 'card', checks: 'surface' },
  { label: 'Scaffold\nBackground', color: 'scaffoldBackground', checks: 'scaffoldBackground' },
  { label: 'Dialog', color: 'dialogBackground' },
  { label: 'Indicator\nColor', color: 'indicator' },
  { label: 'Divider\nColor', color: 'divider' },
  { label: 'Disabled\nColor', color: 'disabled' },
  { label: 'Hover\nColor', color: 'hover' },
  { label: 'Focus\nColor', color: 'focus' },
  { label: 'Highlight\nColor', color: 'highlight' },
  { label: 'Splash\nColor', color: 'splash' },
  { label: 'Shadow\nColor', color: 'shadowColor' },
  { label: 'Hint\nColor', color: 'hint' },
  { label: 'Unselected\nControls', color: 'unselected' },
];

export const componentColorCards: readonly ColorCardProps[] = [
  {
    label: 'Elevated\nButton',
    color: 'elevatedButton-background',
    textColor: 'elevatedButton-foreground',
    isRaised: true,
  },
  { label: 'Filled\nButton', color: 'filledButton-background' },
  { label: 'Tonal\nButton', color: 'tonalButton-background' },
  { label: 'Outlined\nButton', color: 'surface', textColor: 'outlinedButton-foreground' },
  { label: 'Text\nButton', color: 'surface', textColor: 'textButton-foreground' },
  { label: 'Toggle\nButtons', color: 'toggleButtons-foreground' },
  {
    label: 'Switch',
    // In Material 3 the track of a selected switch has the colour, because the thumb is white.
    color: ({ material3, components }) => components.switch[material3 ? 'selectedTrack' : 'selectedThumb'],
  },
  { label: 'Checkbox', color: 'checkBox-selectedFill' },
  { label: 'Radio', color: 'radio-selected' },
  { label: 'Floating\nAction\nButton', color: 'floatingButton-background', textColor: 'floatingButton-foreground' },
  { label: 'Circle\nAvatar', color: 'avatar-background', textColor: 'avatar-foreground' },
  { label: 'Chips', color: 'chip-background' },
  {
    label: 'Input\nDecorator',
    // Without component themes a text field has a line and no filling.
    color: ({ components: { textField } }) =>
      textField.filled ? withOpacity(textField.fill, 1) : textField.focusedBorder,
  },
  { label: 'Tooltip', color: 'tooltip-background' },
  { label: 'AppBar', color: 'appBar-background' },
  { label: 'TabBar\nItem', color: 'tabBar-selected' },
  { label: 'TabBar\nIndicator', color: 'tabBar-indicator' },
  { label: 'Dialog\nBackground', color: 'dialog-background' },
  { label: 'SnackBar\nBackground', color: 'snackBar-background', textColor: 'snackBar-foreground' },
  { label: 'Bottom\nNaviBar\nBackground', color: 'bottomNavigationBar-background' },
  { label: 'Bottom\nNaviBar\nSelected', color: 'bottomNavigationBar-selectedIcon' },
  { label: 'Navigation\nBar\nBackground', color: 'navigationBar-background' },
  { label: 'Navigation\nBar\nSelected', color: 'navigationBar-selectedIcon' },
  { label: 'Navigation\nBar\nIndicator', color: 'navigationBar-indicator' },
  { label: 'Navigation\nRail\nBackground', color: 'navigationRail-background' },
  { label: 'Navigation\nRail\nSelected', color: 'navigationRail-selectedIcon' },
  { label: 'Navigation\nRail\nIndicator', color: 'navigationRail-indicator' },
  { label: 'Text\nTheme', color: ({ textTheme }) => textTheme.titleMedium.color },
  { label: 'PrimaryText\nTheme', color: ({ primaryTextTheme }) => primaryTextTheme.titleMedium.color },
  { label: 'Card', color: 'card', textColor: 'onSurface' },
  { label: 'Disabled\nColor', color: 'disabled' },
  { label: 'Hover\nColor', color: 'hover' },
  { label: 'Focus\nColor', color: 'focus' },
  { label: 'Highlight\nColor', color: 'highlight' },
  { label: 'Splash\nColor', color: 'splash' },
];
