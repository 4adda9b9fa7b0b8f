import type { ThemeInput } from '../../theming/ThemeInput';
import { BottomNavigationBarShowcase } from '../../toolkit/samples/overlays/BottomNavigationBarShowcase';
import { elevation, opacity } from '../kit/ranges';
import { byMode, isThemed, type ThemePanel } from '../kit/ThemePanel';
import { hasEngineDefaults, moreInApiRow, navigatorDefaultsRow } from '../shared_rows/sharedRows';

const hasItemColors = (it: ThemeInput) =>
  hasEngineDefaults(it) ||
  (isThemed(it) && !!(it.bottomNavBarSelectedItemSchemeColor ?? it.bottomNavBarUnselectedItemSchemeColor));
const hint = 'Label and icon, but own properties in API';

function unselectedInWords(it: ThemeInput) {
  if (!hasEngineDefaults(it) && !(isThemed(it) && it.bottomNavBarUnselectedItemSchemeColor))
    return 'default (onSurface with opacity)';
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
    enabled: (it) => hasEngineDefaults(it) || (isThemed(it) && it.bottomNavBarBackgroundSchemeColor !== null),
  },
  {
    ...elevation,
    setting: 'bottomNavigationBarElevation',
    label: 'Elevation',
    max: 24,
    decimals: 1,
    enabled: hasEngineDefaults,
  },
  { control: 'sample', hasGround: true, sample: <BottomNavigationBarShowcase /> },
  { control: 'role', setting: 'bottomNavBarSelectedItemSchemeColor', label: 'Selected item color', hint },
  {
    control: 'role',
    setting: 'bottomNavBarUnselectedItemSchemeColor',
    label: 'Unselected item color',
    hint,
    whenUnset: unselectedInWords,
  },
  {
    control: 'switch',
    setting: 'bottomNavBarMuteUnselected',
    label: 'Mute unselected items',
    explanation:
      'Unselected icon and text are less bright. Shared setting for icon and text in the Corvane, but separate properties are used by the API.',
    enabled: hasItemColors,
    isOnAtRest: true,
  },
  { control: 'switch', setting: 'bottomNavShowSelectedLabels', label: 'Show selected labels' },
  { control: 'switch', setting: 'bottomNavShowUnselectedLabels', label: 'Show unselected labels' },
  navigatorDefaultsRow,
  moreInApiRow,
];
