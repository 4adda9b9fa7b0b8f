import type { ThemeInput } from '../../theming/ThemeInput';
import { borderWidth, radius } from '../kit/ranges';
import { hasEngine, isThemed, isThemedMaterial3, type ThemePanel } from '../kit/ThemePanel';
import { adaptivePlatforms } from './adaptivePlatforms';
import { platformRows } from './platformRows';
import { componentColorsRows, tintedTextRow } from './sharedRows';

const globalRadius = {
  ...radius,
  max: 60,
  whenUnset: (it: ThemeInput) => (isThemed(it) || it.useMaterial3 ? 'M3 defaults' : 'M2 default 4'),
};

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
    explanation:
      'Disabled controls get a hint of the primary color, or of their own where that is another one. Off, they have the toolkit’s grey.',
  },
  {
    control: 'switch',
    setting: 'interactionEffects',
    label: 'Tinted interactions',
    explanation:
      'Hover, focus, highlight and splash get a hint of the primary color, or of the component’s own. Off, they have the toolkit’s grey.',
  },
  { control: 'section' },
  {
    ...globalRadius,
    setting: 'defaultRadius',
    label: 'Components border radius',
    explanation: `By default each component has the radius of the Material 3 design guide. In Material 2 all had 4 dp.

A value set here becomes the radius of all major components, and a component’s own radius overrides it. Very small ones, and those that a high radius would spoil, don’t follow it: menus, tooltips, the SnackBar, and the indicators of NavigationBar and NavigationRail.`,
  },
  { control: 'choice', setting: 'adaptiveRadius', label: 'Adaptive radius', choices: adaptivePlatforms },
  {
    ...globalRadius,
    setting: 'defaultRadiusAdaptive',
    label: 'Adaptive border radius',
    enabled: (it) => isThemed(it) && (it.adaptiveRadius ?? 'off') !== 'off',
    explanation:
      'You can define a separate global border radius override that gets used adaptively on above selected platforms. Useful if you for example want to keep M3 design radius on Android platform, but want a less rounded design on other platforms.',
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
