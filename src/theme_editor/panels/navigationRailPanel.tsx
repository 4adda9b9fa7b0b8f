import { material3Looks } from '../../theme_store/material3Looks';
import type { ThemeInput } from '../../theming/ThemeInput';
import { NavigationRailShowcase } from '../../toolkit/samples/bars/NavigationRailShowcase';
import { opacity, radius } from '../kit/ranges';
import { isThemed, type ThemePanel } from '../kit/ThemePanel';
import {
  hasColor,
  hasEngineDefaults,
  labelChoices,
  moreInApiRow,
  muteUnselected,
  navigatorDefaultsRow,
  navigatorElevation,
  unselectedColor,
} from '../shared_rows/navigatorRows';
import { material3Row } from '../shared_rows/sharedRows';

const hasIndicator = (it: ThemeInput) => isThemed(it) && it.navRailUseIndicator;

function unselectedInWords(it: ThemeInput) {
  if (hasEngineDefaults(it)) {
    return it.navRailMuteUnselected ? 'default (onSurface, with blend & opacity)' : undefined;
  }
  return it.useMaterial3 ? 'default (icon onSurfaceVariant, label onSurface)' : 'default (onSurface, with opacity 64%)';
}

const itemRows: ThemePanel = [
  { control: 'role', setting: 'navRailSelectedItemSchemeColor', label: 'Selected icon color' },
  { control: 'role', setting: 'navRailSelectedLabelSchemeColor', label: 'Selected label color' },
  {
    ...unselectedColor,
    setting: 'navRailUnselectedItemSchemeColor',
    whenUnset: unselectedInWords,
  },
  {
    ...muteUnselected,
    setting: 'navRailMuteUnselected',
    enabled: hasColor('navRailSelectedItemSchemeColor', 'navRailUnselectedItemSchemeColor'),
    isOnWhileDisabled: true,
  },
  { control: 'section' },
  navigatorDefaultsRow,
  moreInApiRow,
];

export const navigationRailPanel: ThemePanel = [
  material3Row('NavigationRail', 'navigation rail', material3Looks.navigationRail),
  { control: 'role', setting: 'navRailBackgroundSchemeColor', label: 'Background color' },
  {
    ...opacity,
    setting: 'navRailOpacity',
    label: 'Background opacity',
    enabled: hasColor('navRailBackgroundSchemeColor'),
  },
  { ...navigatorElevation, setting: 'navigationRailElevation' },
  {
    control: 'switch',
    setting: 'navRailUseIndicator',
    label: 'Use selection indicator',
    explanation: 'On by default when useMaterial3 is true, turn OFF component themes to see this.',
  },
  {
    control: 'role',
    setting: 'navRailIndicatorSchemeColor',
    label: 'Selection indicator color',
    enabled: hasIndicator,
  },
  {
    ...opacity,
    setting: 'navRailIndicatorOpacity',
    label: 'Selection indicator opacity',
    enabled: (it) => hasIndicator(it) && hasColor('navRailIndicatorSchemeColor')(it),
    whenUnset: 'default 24%',
  },
  {
    ...radius,
    setting: 'navRailIndicatorBorderRadius',
    label: 'Indicator border radius',
    max: 50,
    whenUnset: 'default (stadium)',
  },
  {
    control: 'buttons',
    setting: 'navRailLabelType',
    label: 'Labels when rail is collapsed',
    choices: labelChoices('none', 'selected', 'all'),
  },
  {
    control: 'sampleWithRows',
    sample: (rows) => <NavigationRailShowcase>{rows}</NavigationRailShowcase>,
    rows: itemRows,
  },
];
