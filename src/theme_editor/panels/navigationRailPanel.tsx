import { material3Looks } from '../../theme_store/material3Looks';
import type { ThemeInput } from '../../theming/ThemeInput';
import { NavigationRailShowcase } from '../../toolkit/samples/bars/NavigationRailShowcase';
import { elevation, opacity, radius } from '../kit/ranges';
import { isThemed, type ThemePanel } from '../kit/ThemePanel';
import {
  hasEngineDefaults,
  labelChoices,
  material3Row,
  moreInApiRow,
  navigatorDefaultsRow,
} from '../shared_rows/sharedRows';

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
    control: 'role',
    setting: 'navRailUnselectedItemSchemeColor',
    label: 'Unselected item color',
    hint: 'Label and icon, but own properties in API',
    whenUnset: unselectedInWords,
  },
  {
    control: 'switch',
    setting: 'navRailMuteUnselected',
    label: 'Mute unselected items',
    explanation:
      'Unselected icon and text are less bright. Shared setting for icon and text, but separate properties in API.',
    enabled: (it) =>
      hasEngineDefaults(it) ||
      (isThemed(it) && !!(it.navRailSelectedItemSchemeColor ?? it.navRailUnselectedItemSchemeColor)),
    isOnAtRest: true,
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
    enabled: (it) => hasEngineDefaults(it) || (isThemed(it) && it.navRailBackgroundSchemeColor !== null),
  },
  {
    ...elevation,
    setting: 'navigationRailElevation',
    label: 'Elevation',
    max: 24,
    decimals: 1,
    enabled: hasEngineDefaults,
  },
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
    enabled: (it) => hasIndicator(it) && (hasEngineDefaults(it) || it.navRailIndicatorSchemeColor !== null),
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
    control: 'sampleAround',
    sample: (rows) => <NavigationRailShowcase>{rows}</NavigationRailShowcase>,
    rows: itemRows,
  },
];
