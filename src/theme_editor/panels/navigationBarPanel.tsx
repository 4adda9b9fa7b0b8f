import { material3Looks } from '../../theme_store/material3Looks';
import type { ThemeInput } from '../../theming/ThemeInput';
import { NavigationBarShowcase } from '../../toolkit/samples/bars/NavigationBarShowcases';
import { opacity, radius, size } from '../kit/ranges';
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
  { ...navigatorElevation, setting: 'navigationBarElevation' },
  { control: 'sample', hasGround: true, sample: <NavigationBarShowcase /> },
  { ...size, setting: 'navBarHeight', label: 'Height', caption: 'HEIGHT', min: 55, max: 100 },
  { control: 'role', setting: 'navBarIndicatorSchemeColor', label: 'Selection indicator color' },
  {
    ...opacity,
    setting: 'navBarIndicatorOpacity',
    label: 'Selection indicator opacity',
    enabled: hasColor('navBarIndicatorSchemeColor'),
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
    ...unselectedColor,
    setting: 'navBarUnselectedItemSchemeColor',
    whenUnset: (it) =>
      hasEngineDefaults(it) && it.navBarMuteUnselected ? 'default (onSurface, with blend & opacity)' : undefined,
  },
  {
    ...muteUnselected,
    setting: 'navBarMuteUnselected',
    enabled: hasColor('navBarSelectedItemSchemeColor', 'navBarUnselectedItemSchemeColor'),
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
