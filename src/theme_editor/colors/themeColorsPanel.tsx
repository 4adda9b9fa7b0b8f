import { copyToOwnScheme, resetOwnColors } from '../../theme_store/ownColors';
import { CUSTOM_SCHEME, hasOwnScheme } from '../../theming/schemes';
import type { ThemeInput } from '../../theming/ThemeInput';
import { ListTile } from '../../toolkit/controls/ListTile';
import { FinePrint } from '../kit/FinePrint';
import { questions } from '../kit/questions';
import { always, byMode, hasEngine, type ThemePanel } from '../kit/ThemePanel';
import { fontRow } from '../shared_rows/fontRow';
import { defaultRadiusRow, showSchemeInputRow, themeModeRow } from '../shared_rows/sharedRows';
import { InputColorsView } from './InputColorsView';
import { SchemeSelectorPopupMenu } from './SchemeSelectorPopupMenu';
import { seededSchemeRow } from './SeededSchemeInfo';

const hasGivenScheme = (theme: ThemeInput) => !hasOwnScheme(theme);
const isDark = ({ brightness }: ThemeInput) => brightness === 'dark';
const isDefined = (theme: ThemeInput) => theme.useThemingEngine && !theme.useKeyColors;
const isComputed = (theme: ThemeInput) => isDefined(theme) && theme.useToDarkMethod;

const usedColors: readonly [label: string, explanation: string][] = [
  [
    'Only primary',
    'Only the primary color of the scheme is used. The theming engine computes all others, which gives a harmonious theme in shades of one color.',
  ],
  [
    'Primary and Secondary',
    'The primary and secondary colors of the scheme are used. The theming engine computes the others.',
  ],
  [
    'Primary, secondary and primary container',
    'The primary, secondary and primary container colors of the scheme are used. The theming engine computes the others.',
  ],
  [
    'Primary, secondary and containers',
    'The primary and secondary colors of the scheme and both their containers are used. The theming engine computes the others.',
  ],
  [
    'Primary, secondary and containers plus tertiary',
    'The primary, secondary and tertiary colors of the scheme are used, with the containers of the first two. Only the tertiary container is computed.',
  ],
  ['Primary, secondary, tertiary and containers', 'All main colors of the scheme are used as it defines them.'],
  [
    'Primary, secondary and tertiary',
    'The primary, secondary and tertiary colors of the scheme are used. Their containers are computed.',
  ],
];
const MAINS_ONLY = 7;

export const themeColorsPanel: ThemePanel = [
  themeModeRow,
  { control: 'view', view: SchemeSelectorPopupMenu },
  { control: 'view', view: InputColorsView },
  { control: 'view', view: () => <FinePrint>Tap a color code to copy it to the clipboard.</FinePrint> },
  // Corner radius and font are in the panel for colours, because they belong to a shop's brand, too.
  defaultRadiusRow,
  fontRow,
  {
    control: 'note',
    when: hasOwnScheme,
    label: 'This theme is customizable!',
    text: 'Tap on main colors above to modify them. You can copy/paste values to and from the color picker.',
  },
  {
    control: 'action',
    when: hasOwnScheme,
    label: 'Reset custom theme to its default colors?',
    enabled: always,
    button: 'Reset',
    question: questions.resetColors,
    outcome: 'Your colors are the default ones again',
    change: resetOwnColors,
  },
  {
    control: 'view',
    when: hasGivenScheme,
    view: ({ store }) => (
      <ListTile
        title="Use a custom theme?"
        subtitle="Tap here to activate the customizable theme."
        onPress={() => store.set('schemeIndex', CUSTOM_SCHEME)}
      />
    ),
  },
  {
    control: 'action',
    when: hasGivenScheme,
    label: 'Copy to custom theme?',
    explanation:
      "When you copy a built-in theme's colors to the customizable theme, it becomes a starting point for your own custom theme colors.",
    enabled: always,
    button: 'Copy',
    question: questions.copyScheme,
    outcome: 'These are your own colors now',
    change: copyToOwnScheme,
  },
  showSchemeInputRow,
  {
    control: 'section',
    label: 'Theme color modifiers:',
    explanation:
      'The modifiers below change how the input colors of the scheme are used to define the effective ColorScheme of the theme.',
  },
  seededSchemeRow,
  {
    control: 'switch',
    setting: 'useM3ErrorColors',
    label: 'Use Material 3 error colors',
    hidesExplanationWhileDisabled: true,
    explanation:
      'Replaces the legacy Material 2 error colors of a scheme with those of Material 3. This applies only while the ColorScheme isn’t seeded: seeded ones always use Material 3 error colors. Newer built-in schemes use them already, so it has no effect on those.',
    enabled: isDefined,
  },
  {
    control: 'choice',
    setting: 'usedColors',
    showsStoredWhileDisabled: true,
    label: 'Used input colors',
    enabled: hasEngine,
    choices: usedColors.map(([label, explanation], index) => ({
      value: index + 1,
      label,
      explanation,
      picture: index + 1 === MAINS_ONLY ? 'PST' : index + 1,
    })),
  },
  {
    control: 'switch',
    setting: 'swapLegacyColors',
    label: 'Swap secondary and tertiary',
    explanation:
      'Applies only in Material 3 mode, and only to built-in schemes that were designed for Material 2 and fit the Material 3 color system better with these two swapped. ON is the better choice with Material 3 and such schemes. You can turn it OFF when that doesn’t matter, and with seeded ColorSchemes, above all when the secondary color isn’t used as a seed key.',
    enabled: ({ useMaterial3 }) => useMaterial3,
  },
  {
    control: 'switch',
    setting: 'swapMains',
    label: byMode('Swap light primary and secondary', 'Swap dark primary and secondary'),
    explanation:
      'Swap primary and secondary, and their container colors. Material 3 mode secondary and tertiary swap, is done first when used.',
    enabled: hasEngine,
  },
  {
    control: 'switch',
    setting: 'useToDarkMethod',
    when: isDark,
    label: 'Compute dark theme',
    explanation: 'Compute dark theme from light color values, instead of using predefined dark colors.',
    enabled: isDefined,
  },
  {
    control: 'switch',
    setting: 'toDarkSwapPrimaryAndContainer',
    when: isDark,
    label: 'Computed dark swaps main and container',
    explanation:
      'If swapped, you can often use them as they are with no white blend level, if light colors use M3 design intent.',
    enabled: isComputed,
  },
  {
    control: 'slider',
    setting: 'darkMethodLevel',
    when: isDark,
    showsStoredWhileDisabled: true,
    label: 'Blend level',
    caption: 'LEVEL',
    min: 0,
    max: 100,
    step: 1,
    unit: ' %',
    explanation: 'Adjust blend level to desaturate the light mode colors to make them work better in your dark theme',
    enabled: isComputed,
  },
];
