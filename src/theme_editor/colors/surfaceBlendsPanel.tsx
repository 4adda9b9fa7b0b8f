import { settingKey, type ThemeInput } from '../../theming/ThemeInput';
import { size } from '../kit/ranges';
import { always, byMode, isThemed, isThemedMaterial3, type ThemePanel } from '../kit/ThemePanel';
import { adaptivePlatforms } from '../shared_rows/adaptivePlatforms';
import { platformRows } from '../shared_rows/platformRows';
import { seededSchemeRow } from './SeededSchemeInfo';
import { SurfaceColorsView } from './SurfaceColorsView';
import { SurfaceModeToggleButtons } from './SurfaceModeToggleButtons';
import { SurfaceTintTile } from './SurfaceTintTile';
import { surfaceModeChoices } from './surfaceModes';

const level = { ...size, caption: 'LEVEL', max: 40 } as const;

/** Texts on coloured surfaces can be tinted only if the scheme isn't generated from key colours. */
const isDefined = (it: ThemeInput) => isThemed(it) && !it.useKeyColors;

export const surfaceBlendsPanel: ThemePanel = [
  seededSchemeRow,
  { control: 'view', view: SurfaceModeToggleButtons },
  {
    control: 'choice',
    setting: 'surfaceMode',
    label: 'Surface blend mode',
    choices: surfaceModeChoices,
    enabled: always,
  },
  {
    ...level,
    setting: 'blendLevel',
    label: 'Blend level',
    enabled: always,
    explanation: byMode(
      `Surface blend uses alpha blend, to mix in the surface tint color into surfaces and backgrounds. The blend level is the used alpha value in an alpha blend. The mode changes used factor of this alpha blend value differently for different surface colors, like surface, background, scaffold background and dialog background colors.

Blends also applies to surfaces when M3 seeded ColorSchemes are used. Seed based M3 surfaces already include a touch of primary color, you can make it stronger with surface blends. To use default M3 surface color results, use blend level zero.

When using a surface blend mode with a high factor on Scaffold background, the design intent is to not place any controls or text on it directly, but to always use them on other surfaces with less surface tint, for example in Cards. The Scaffold background is then only used as a background color effect. If your app places controls directly on Scaffold, a high blend factor on Scaffold background color may not be a good fit. Choose one where it has a lower color blend factor.`,
      'Adjust the surface, background, scaffold and dialog blend level. Also impacts surfaces when seed colors are used. Seed based surfaces already include a touch of primary, but you can make it stronger with surface blends.',
    ),
  },
  { control: 'view', view: SurfaceColorsView },
  {
    ...level,
    setting: 'blendOnLevel',
    label: 'Contrast colors blend level',
    whenUnset: '',
    enabled: isDefined,
    explanation:
      'The contrast onColor blending mixes in its own main color, into the onColor, when seed/M3 colors are not used. This affects onContainers, onSurface and onBackground. When the main onColor blending switch is ON, it also affects on colors for primary, secondary, tertiary and error.',
  },
  {
    control: 'switch',
    setting: 'blendOnColors',
    label: 'Main colors use onColor blending',
    hidesExplanationWhileDisabled: true,
    enabled: isDefined,
    explanation: byMode(
      'In M3 design, only container colors use color pair tinted onColor. Main colors use black or white. Keep this OFF to do so. Set to ON to use it with onPrimary, onSecondary, onTertiary and onError, when seed colors are not used.',
      'In M3 dark design, not only container colors use color pair tinted onColor, but also main colors do. Keep this ON to also use it with onPrimary, onSecondary, onTertiary and onError colors in dark mode, when seed colors are not used.',
    ),
  },
  {
    control: 'switch',
    setting: 'plainScaffold',
    label: byMode('Plain white', 'True black'),
    enabled: always,
    explanation: byMode(
      'Plain white uses white Scaffold background color in all blend modes, other surfaces also become 5% less blended.',
      'For an ink black dark mode, use True Black. It uses a totally black Scaffold background in all blend modes, other surfaces also become 5% less blended.',
    ),
  },
  { control: 'section' },
  {
    control: 'choice',
    setting: 'removeElevationTint',
    label: 'Adaptive M3 elevation tint removal',
    choices: adaptivePlatforms,
    enabled: isThemedMaterial3,
  },
  {
    control: 'choice',
    setting: 'elevationShadowsBack',
    label: 'Adaptive shadows back in M3',
    choices: adaptivePlatforms,
    enabled: isThemedMaterial3,
  },
  {
    control: 'choice',
    setting: 'appBarScrollUnderOff',
    label: 'Adaptive M3 AppBar scroll under tint removal',
    choices: adaptivePlatforms,
    enabled: isThemedMaterial3,
  },
  { control: 'view', view: SurfaceTintTile },
  {
    control: 'action',
    label: 'Use default blend and tint color',
    button: 'Default',
    enabled: ({ surfaceTint }) => surfaceTint !== null,
    explanation: ({ brightness }) => `Sets ${brightness} theme mode custom blend and tint color back to primary color.`,
    outcome: 'The tint is the primary color again',
    change: (store, { brightness }) => store.set(settingKey('surfaceTint', brightness), null),
  },
  { control: 'section' },
  ...platformRows,
];
