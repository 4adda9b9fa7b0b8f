import { material3Looks } from '../../theme_store/material3Looks';
import type { ThemeInput } from '../../theming/ThemeInput';
import { NavigationBarShowcase } from '../../toolkit/samples/bars/NavigationBarShowcase';
import { elevation, opacity, radius, size } from '../kit/ranges';
import { isThemed, type ThemePanel } from '../kit/ThemePanel';
import {
  hasEngineDefaults,
  labelChoices,
  material3Row,
  moreInApiRow,
  navigatorDefaultsRow,
} from '../shared_rows/sharedRows';

function backgroundInWords(it: ThemeInput) {
  if (it.useMaterial3) return 'default (surface with elevation tint)';
  return hasEngineDefaults(it) ? undefined : 'default (surface with onSurface overlay)';
}

export const navigationBarPanel: ThemePanel = [
  material3Row('NavigationBar', 'navigation bar', material3Looks.navigationBar),
  { control: 'role', setting: 'navBarBackgroundSchemeColor', label: 'Background color', whenUnset: backgroundInWords },
  {
    ...opacity,
    setting: 'navBarOpacity',
    label: 'Background opacity',
    enabled: (it) =>
      isThemed(it) && Boolean(it.navBarBackgroundSchemeColor || !(it.useToolkitDefaults || it.useMaterial3)),
  },
  {
    ...elevation,
    setting: 'navigationBarElevation',
    label: 'Elevation',
    max: 24,
    decimals: 1,
    enabled: hasEngineDefaults,
  },
  { control: 'sample', sample: <NavigationBarShowcase /> },
  { ...size, setting: 'navBarHeight', label: 'Height', caption: 'HEIGHT', min: 55, max: 100 },
  { control: 'role', setting: 'navBarIndicatorSchemeColor', label: 'Selection indicator color' },
  {
    ...opacity,
    setting: 'navBarIndicatorOpacity',
    label: 'Selection indicator opacity',
    enabled: (it) => hasEngineDefaults(it) || (isThemed(it) && it.navBarIndicatorSchemeColor !== null),
  },
  {
    ...radius,
    setting: 'navBarIndicatorBorderRadius',
    label: 'Indicator border radius',
    max: 50,
    whenUnset: 'default (stadium)',
  },
  { control: 'role', setting: 'navBarSelectedItemSchemeColor', label: 'Selected icon color' },
  { control: 'role', setting: 'navBarSelectedLabelSchemeColor', label: 'Selected label color' },
  {
    control: 'role',
    setting: 'navBarUnselectedItemSchemeColor',
    label: 'Unselected item color',
    hint: 'Label and icon, but own properties in API',
    whenUnset: (it) =>
      hasEngineDefaults(it) && it.navBarMuteUnselected ? 'default (onSurface, with blend & opacity)' : undefined,
  },
  {
    control: 'switch',
    setting: 'navBarMuteUnselected',
    label: 'Mute unselected items',
    explanation:
      'Unselected icon and text are less bright. Shared setting for icon and text, but separate properties in API.',
    enabled: (it) =>
      hasEngineDefaults(it) ||
      (isThemed(it) && !!(it.navBarSelectedItemSchemeColor ?? it.navBarUnselectedItemSchemeColor)),
  },
  {
    control: 'buttons',
    setting: 'navBarLabelBehavior',
    label: 'Label behavior',
    choices: labelChoices('alwaysHide', 'onlyShowSelected', 'alwaysShow'),
  },
  { control: 'section' },
  navigatorDefaultsRow,
  moreInApiRow,
];
