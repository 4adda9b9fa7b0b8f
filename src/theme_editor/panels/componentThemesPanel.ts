import { componentColorsRows } from '../colors/componentColorsRows';
import { borderWidth } from '../kit/ranges';
import { hasEngine, isThemed, isThemedMaterial3, type ThemePanel } from '../kit/ThemePanel';
import { adaptivePlatforms } from '../shared_rows/adaptivePlatforms';
import { platformRows } from '../shared_rows/platformRows';
import { defaultRadiusRow, globalRadius, tintedTextRow } from '../shared_rows/sharedRows';

export const componentThemesPanel: ThemePanel = [
  { control: 'switch', setting: 'useSubThemes', label: 'Use component sub themes', enabled: hasEngine },
  {
    control: 'switch',
    setting: 'useM2StyleDividerInM3',
    label: 'Use M2 style divider in M3',
    explanation:
      'In Material-3 the primary color tinted outlineVariant Divider may not fit on all background colors. The Material-2 style based on black or white, with opacity, always fits. It is also less prominent than the M3 style and may be preferred.',
    enabled: isThemedMaterial3,
  },
  { control: 'section' },
  tintedTextRow,
  {
    control: 'switch',
    setting: 'tintedDisabledControls',
    label: 'Tinted disabled components',
    explanation: `Disabled controls get a slight tint of the primary color, or of their own color where that is another one. Turned OFF they get the grey defaults of the toolkit.

This sets the disabled color of the theme and that of each component. Material 3 components mostly ignore the first and take their disabled style from their component themes: the tint is used on all that can take it.`,
  },
  {
    control: 'switch',
    setting: 'interactionEffects',
    label: 'Tinted interactions',
    explanation: `Hover, focus, highlight, pressed and splash colors get a slight tint of the primary color, or of the component’s own color where that is another one. Turned OFF they get the grey defaults of the toolkit.

This sets the hover, focus, highlight and splash colors of the theme, and the interaction effects of Material 3 components in their own themes. Most components are covered. A few may not be, because the toolkit doesn’t allow it yet. That they follow later is a new feature, not a break of your style.`,
  },
  { control: 'section' },
  defaultRadiusRow,
  { control: 'choice', setting: 'adaptiveRadius', label: 'Adaptive radius', choices: adaptivePlatforms },
  {
    ...globalRadius,
    setting: 'defaultRadiusAdaptive',
    label: 'Adaptive border radius',
    enabled: (it) => isThemed(it) && (it.adaptiveRadius ?? 'off') !== 'off',
    explanation:
      'You can define a separate global border radius override that gets used adaptively on above selected platforms. Useful if you for example want to keep M3 design radius on Android platform, but want a less rounded design on other platforms. With the API you can define which platform an adaptive feature is used on, including separate definitions when using the app in a web build on each platform. The above selections are using built-in preconfigured constructors, they probably cover most use cases.',
  },
  { control: 'section' },
  ...platformRows,
  { control: 'section' },
  {
    ...borderWidth,
    setting: 'thinBorderWidth',
    label: 'Border width',
    explanation: 'Default border width for InputDecorator, OutlinedButton, ToggleButtons and SegmentedButton.',
  },
  {
    ...borderWidth,
    setting: 'thickBorderWidth',
    label: 'Thick border width',
    explanation: 'Default border width for focused InputDecorator and pressed or error OutlinedButton.',
  },
  { control: 'section' },
  ...componentColorsRows,
];
