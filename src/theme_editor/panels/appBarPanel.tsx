import { AppBarShowcase } from '../../toolkit/samples/bars/AppBarShowcase';
import { BottomAppBarShowcase } from '../../toolkit/samples/bars/BottomAppBarShowcase';
import { PageLink } from '../kit/PageLink';
import { fineElevation, opacity } from '../kit/ranges';
import { hasEngine, isThemedMaterial3, perMode, type ThemePanel } from '../kit/ThemePanel';
import { adaptivePlatforms } from '../shared_rows/adaptivePlatforms';
import { appBarStyleChoices } from './appBarStyleChoices';

export const appBarPanel: ThemePanel = [
  {
    control: 'choice',
    setting: 'appBarStyle',
    label: perMode('AppBarStyle'),
    choices: appBarStyleChoices,
    enabled: (it) => hasEngine(it) && !it.appBarBackgroundSchemeColor,
  },
  {
    control: 'switch',
    setting: 'transparentStatusBar',
    label: 'One colored AppBar on Android',
    explanation: 'ON  No scrim on the top status bar\nOFF Use a two toned AppBar with a scrim on top status bar',
    enabled: hasEngine,
  },
  { control: 'sample', hasGround: true, sample: <AppBarShowcase /> },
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
    control: 'note',
    label: 'Known issues',
    explanation: (
      <>
        The large and medium AppBars that collapse keep their text color, whatever the theme says, see{' '}
        <PageLink to="issue #117082" />. Their action icons don’t always follow it either, see{' '}
        <PageLink to="issue #123943" />. Both are partly mended in the toolkit’s development channel, but not in its
        stable release 3.7.9 and earlier.
      </>
    ),
  },
  {
    control: 'section',
    label: 'BottomAppBar',
    explanation:
      'A BottomAppBar is typically the navigation bar at the bottom of a page. In Material 2 its elevation defaults to that of the AppBar, in Material 3 to 3 with elevation tint.',
  },
  { ...fineElevation, setting: 'bottomAppBarElevation', label: perMode('BottomAppBar elevation'), enabled: hasEngine },
  { control: 'role', setting: 'bottomAppBarSchemeColor', label: 'Background color for light and dark mode' },
  { control: 'sample', hasGround: true, sample: <BottomAppBarShowcase /> },
  {
    control: 'note',
    label: 'Theming info',
    explanation:
      'The BottomAppBar has the scheme’s surface color: in Material 2 with elevation 8, in Material 3 with elevation 3, a tint and no shadow.\n\nThe color of its items can’t be themed. On a color that needs other icons than a surface does, they must be colored in the app itself.',
  },
  {
    control: 'note',
    label: 'Known issues',
    explanation: (
      <>
        In the toolkit’s releases 3.7.0 to at least 3.7.9 the color of the BottomAppBar can’t be changed, see{' '}
        <PageLink to="FIX PR #117082" />.
      </>
    ),
  },
];
