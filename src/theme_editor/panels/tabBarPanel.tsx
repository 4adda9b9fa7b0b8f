import type { ThemeInput } from '../../theming/ThemeInput';
import { TabBarForAppBarShowcase, TabBarForBackgroundShowcase } from '../../toolkit/samples/bars/TabBarShowcases';
import { PageLink } from '../kit/PageLink';
import { opacity, size } from '../kit/ranges';
import { hasEngine, isThemed, isThemedMaterial3, perMode, type ThemePanel } from '../kit/ThemePanel';
import { tabBarStyles } from './tabBarStyles';

const hasItemColor = (it: ThemeInput) => isThemed(it) && it.tabBarItemSchemeColor !== null;
const byStyle = 'default (TabBarStyle)';
const indicator = { ...size, max: 10, step: 0.5 };

export const tabBarPanel: ThemePanel = [
  {
    control: 'choice',
    setting: 'tabBarStyle',
    label: 'Select TabBarStyle that fits your use case',
    enabled: hasEngine,
    choices: tabBarStyles,
  },
  {
    control: 'note',
    label: 'Custom TabBar colors and styles',
    explanation:
      'With component themes enabled you can select scheme color for the tab items and indicator separately. Using TabBarStyle conveniently syncs the TabBar to active AppBar or surface theme, but this offers more options if that is needed. These settings override used TabBarStyle, set them back to default to use TabBarStyle again.',
  },
  { control: 'role', setting: 'tabBarItemSchemeColor', label: perMode('selected item color'), whenUnset: byStyle },
  {
    control: 'role',
    setting: 'tabBarUnselectedItemSchemeColor',
    label: perMode('unselected items color'),
    whenUnset: (it) => (hasItemColor(it) ? undefined : byStyle),
    enabled: hasItemColor,
  },
  {
    ...opacity,
    setting: 'tabBarUnselectedItemOpacity',
    label: perMode('unselected item opacity'),
    enabled: hasItemColor,
  },
  { control: 'sample', sample: <TabBarForAppBarShowcase /> },
  { control: 'sample', sample: <TabBarForBackgroundShowcase /> },
  { control: 'role', setting: 'tabBarIndicatorSchemeColor', label: perMode('indicator color'), whenUnset: byStyle },
  {
    control: 'choice',
    setting: 'tabBarIndicatorSize',
    label: 'Indicator style',
    choices: [
      { value: 'tab', text: 'Size: tab\nIndicator covers entire tab width', icon: 'border_bottom_outlined' },
      {
        value: 'label',
        text: 'Size: label\nIndicator only spans width of the tab label',
        icon: 'format_underlined_outlined',
      },
      { value: null, label: ({ useMaterial3 }) => `Default (${useMaterial3 ? 'label' : 'tab'})` },
    ],
  },
  { ...indicator, setting: 'tabBarIndicatorWeight', label: 'Indicator weight', caption: 'WEIGHT' },
  { ...indicator, setting: 'tabBarIndicatorTopRadius', label: 'Indicator top edge radius', caption: 'RADIUS' },
  {
    control: 'switch',
    setting: 'tabBarDividerColor',
    on: 0,
    off: null,
    label: 'Remove bottom divider',
    explanation: 'Removes the bottom divider on M3 TabBar, does not have any effect on M2 mode TabBar.',
    enabled: isThemedMaterial3,
  },
  {
    control: 'note',
    label: 'Known issues',
    explanation: (
      <>
        In version 3.7 of the toolkit a theme can’t set the color of the TabBar’s divider in Material 3. This is mended
        by <PageLink to="FIX PR #119690" />, and works in your app as soon as the toolkit’s stable channel has it.
      </>
    ),
  },
];
