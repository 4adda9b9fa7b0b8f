import { AppBarShowcase } from '../../toolkit/samples/bars/AppBarShowcase';
import { BottomAppBarShowcase } from '../../toolkit/samples/bars/BottomAppBarShowcase';
import { fineElevation, opacity } from '../kit/ranges';
import { hasEngine, isThemedMaterial3, perMode, type ThemePanel } from '../kit/ThemePanel';
import { adaptivePlatforms } from '../shared_rows/adaptivePlatforms';
import { appBarStyles } from './appBarStyles';

export const appBarPanel: ThemePanel = [
  {
    control: 'choice',
    setting: 'appBarStyle',
    label: perMode('AppBarStyle'),
    choices: appBarStyles,
    enabled: (it) => hasEngine(it) && !it.appBarBackgroundSchemeColor,
  },
  {
    control: 'switch',
    setting: 'transparentStatusBar',
    label: 'One colored AppBar on Android',
    explanation: 'ON  No scrim on the top status bar\nOFF Use a two toned AppBar with a scrim on top status bar',
    enabled: hasEngine,
  },
  { control: 'sample', sample: <AppBarShowcase /> },
  { ...fineElevation, setting: 'appBarElevation', label: perMode('mode elevation'), enabled: hasEngine },
  {
    ...opacity,
    setting: 'appBarOpacity',
    label: perMode('opacity'),
    explanation: 'To use themed opacity, try 85% to 98%',
    enabled: hasEngine,
  },
  {
    ...fineElevation,
    setting: 'appBarScrolledUnderElevation',
    label: perMode('mode scrolled under elevation'),
    enabled: isThemedMaterial3,
  },
  {
    control: 'choice',
    setting: 'appBarScrollUnderOff',
    label: 'Platform adaptive M3 AppBar scroll under tint removal',
    choices: adaptivePlatforms,
    enabled: isThemedMaterial3,
  },
  {
    control: 'role',
    setting: 'appBarBackgroundSchemeColor',
    label: perMode('custom background color'),
    whenUnset: (it) => (hasEngine(it) ? 'default (AppBarStyle)' : undefined),
  },
  {
    control: 'note',
    label: 'Background color',
    explanation:
      'With component themes you can choose any color of the scheme. The AppBarStyle is convenient and works without them. A chosen color overrides the style; set it back to default to use the style again. Only the style offers the scaffold background, which differs from the other surfaces when they are blended.',
  },
  {
    control: 'section',
    label: 'BottomAppBar',
    explanation:
      'A BottomAppBar is typically the navigation bar at the bottom of a page. In Material 2 its elevation defaults to that of the AppBar, in Material 3 to 3 with elevation tint.',
  },
  { ...fineElevation, setting: 'bottomAppBarElevation', label: perMode('BottomAppBar elevation'), enabled: hasEngine },
  { control: 'role', setting: 'bottomAppBarSchemeColor', label: 'Background color for light and dark mode' },
  { control: 'sample', sample: <BottomAppBarShowcase /> },
  {
    control: 'note',
    label: 'Theming info',
    explanation:
      'The BottomAppBar has the scheme’s surface color: in Material 2 with elevation 8, in Material 3 with elevation 3, a tint and no shadow. The color of its items can’t be themed.',
  },
];
