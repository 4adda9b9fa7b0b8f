import type { ThemeInput } from '../../theming/ThemeInput';
import { BottomNavigationBarShowcase } from '../../toolkit/samples/bars/NavigationBarShowcases';
import { opacity } from '../kit/ranges';
import { byMode, type ThemePanel } from '../kit/ThemePanel';
import {
  forLabelAndIcon,
  hasColor,
  moreInApiRow,
  muteUnselected,
  navigatorDefaultsRow,
  navigatorElevation,
  unselectedColor,
} from '../shared_rows/navigatorRows';

function unselectedInWords(it: ThemeInput) {
  if (!hasColor('bottomNavBarUnselectedItemSchemeColor')(it)) return 'default (onSurface with opacity)';
  if (it.bottomNavBarMuteUnselected) return 'default (onSurface, blend & opacity)';
  return byMode('default (black54)', 'default (white70)')(it);
}

export const bottomNavigationBarPanel: ThemePanel = [
  {
    control: 'role',
    setting: 'bottomNavBarBackgroundSchemeColor',
    label: 'Background color',
    whenUnset: 'default (background)',
  },
  {
    ...opacity,
    setting: 'bottomNavigationBarOpacity',
    label: 'Background opacity',
    enabled: hasColor('bottomNavBarBackgroundSchemeColor'),
  },
  { ...navigatorElevation, setting: 'bottomNavigationBarElevation' },
  { control: 'sample', hasGround: true, sample: <BottomNavigationBarShowcase /> },
  {
    control: 'role',
    setting: 'bottomNavBarSelectedItemSchemeColor',
    label: 'Selected item color',
    hint: forLabelAndIcon,
  },
  {
    ...unselectedColor,
    setting: 'bottomNavBarUnselectedItemSchemeColor',
    whenUnset: unselectedInWords,
  },
  {
    ...muteUnselected,
    setting: 'bottomNavBarMuteUnselected',
    explanation:
      'Unselected icon and text are less bright. Shared setting for icon and text in Corvane, but separate properties are used by the API.',
    enabled: hasColor('bottomNavBarSelectedItemSchemeColor', 'bottomNavBarUnselectedItemSchemeColor'),
    isOnWhileDisabled: true,
  },
  { control: 'switch', setting: 'bottomNavShowSelectedLabels', label: 'Show selected labels' },
  { control: 'switch', setting: 'bottomNavShowUnselectedLabels', label: 'Show unselected labels' },
  navigatorDefaultsRow,
  moreInApiRow,
];
