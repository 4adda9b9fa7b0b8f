import { effectiveDefaultRadius } from '../../theming/platformRules';
import { settingDefault } from '../../theming/settingDefault';
import type { ThemeInput } from '../../theming/ThemeInput';
import { DrawerShowcase } from '../../toolkit/samples/bars/DrawerShowcase';
import { NavigationDrawerShowcase } from '../../toolkit/samples/bars/NavigationDrawerShowcase';
import { PageLink } from '../kit/PageLink';
import { elevation, opacity, radius, size } from '../kit/ranges';
import { isThemed, type ThemePanel } from '../kit/ThemePanel';

const width = { ...size, caption: 'WIDTH', min: 200, max: 500 } as const;
const followsDrawer = (it: ThemeInput) =>
  isThemed(it) ? `computed ${Number(settingDefault('drawerIndicatorWidth', it)!.value).toFixed(1)}` : undefined;

export const navigationDrawerPanel: ThemePanel = [
  {
    control: 'note',
    label: 'Drawer',
    explanation: `The Drawer comes in two variants, the vanilla Drawer, which is an empty Drawer container. You provide the content. Its theme also controls how the NavigationDrawer looks, since the NavigationDrawer builds on the Drawer.

In Material 3 the toolkit gives it the surface color with a tint and no shadow. In Material 2 it casts a shadow and has the canvas color, which is typically the background color.`,
  },
  { control: 'role', setting: 'drawerBackgroundSchemeColor', label: 'Background color' },
  { ...radius, setting: 'drawerBorderRadius', label: 'Border radius', max: 50 },
  { ...elevation, setting: 'drawerElevation', label: 'Elevation' },
  { control: 'sample', sample: <DrawerShowcase /> },
  { ...width, setting: 'drawerWidth', label: 'Width' },
  {
    control: 'note',
    label: 'Width issue',
    explanation: (
      <>
        By the <PageLink to="specification of NavigationDrawer" /> in Material 3 a drawer is 360dp wide. In Material 2
        it is 304dp. Version 3.7 of the toolkit makes it 304dp in both; the theming engine mends that.{'\n\n'}
        Please note that a 360dp wide Drawer may be too wide for smaller or older phones and the Drawer may cover the
        entire width of the phone. This may not be desired, if so adjust the width down. The 304dp M2 spec width is not
        bad choice in M3 either, maybe a bit wider but below 360dp. Please see <PageLink to="issue #123380" /> for more
        information and an analysis of suitable Drawer width on different sized phones.
      </>
    ),
  },
  {
    control: 'section',
    label: 'NavigationDrawer',
    explanation: `A drawer with your app’s destinations, one of which is marked as the current one, as Material 3 describes it. It is new in version 3.7 of the toolkit.

Its background is the surface color, with a tint in Material 3.`,
  },
  { control: 'sample', sample: <NavigationDrawerShowcase /> },
  { control: 'role', setting: 'drawerIndicatorSchemeColor', label: 'Drawer indicator color' },
  {
    ...opacity,
    setting: 'drawerIndicatorOpacity',
    label: 'Indicator opacity',
    unit: '%',
    whenUnset: 'default (100%)',
  },
  {
    ...radius,
    setting: 'drawerIndicatorBorderRadius',
    label: 'Indicator border radius',
    max: 50,
    whenUnset: (it) => (effectiveDefaultRadius(it) === null ? 'default (stadium)' : undefined),
  },
  { ...width, setting: 'drawerIndicatorWidth', label: 'Indicator width', whenUnset: followsDrawer },
  { control: 'role', setting: 'drawerSelectedItemSchemeColor', label: 'Selected item color' },
  { control: 'role', setting: 'drawerUnselectedItemSchemeColor', label: 'Unselected item color' },
  {
    control: 'note',
    label: 'Known indicator issues',
    explanation: (
      <>
        In version 3.7 of the toolkit the NavigationDrawer and its indicator have some minor faults, which limit what
        you can do with them. You find them, and how far they are mended, in <PageLink to="issue #123507" />.
      </>
    ),
  },
];
