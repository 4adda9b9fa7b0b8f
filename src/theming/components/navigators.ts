import { faded, foregroundOn, option, radius, type SettingName, settingValue, unselected } from '../option';
import type { ComponentOptions } from './ComponentOptions';

/** The elevation of a navigation bar. Bars that use the toolkit's defaults ignore this setting. */
const elevation = (name: SettingName & `${string}Elevation`) =>
  option([name], (input, hasDefaults) => (hasDefaults ? (input[name] as number | null) : null));

const bottomItem = unselected(
  'bottomNavBarUnselectedItemSchemeColor',
  'bottomNavBarSelectedItemSchemeColor',
  'bottomNavBarMuteUnselected',
).or({ light: '#000000/54', dark: '#ffffff/70' });
const barItem = unselected(
  'navBarUnselectedItemSchemeColor',
  'navBarSelectedItemSchemeColor',
  'navBarMuteUnselected',
).or('onSurface');
const railItem = unselected(
  'navRailUnselectedItemSchemeColor',
  'navRailSelectedItemSchemeColor',
  'navRailMuteUnselected',
).or('onSurface');

export const navigators: ComponentOptions = {
  bottomNavigationBar: {
    background: faded(settingValue('bottomNavBarBackgroundSchemeColor').or('background'), 'bottomNavigationBarOpacity'),
    selectedIcon: settingValue('bottomNavBarSelectedItemSchemeColor').or('primary'),
    selectedLabel: settingValue('bottomNavBarSelectedItemSchemeColor').or('primary'),
    unselectedIcon: bottomItem,
    unselectedLabel: bottomItem,
    elevation: elevation('bottomNavigationBarElevation').or(0),
    showSelectedLabels: settingValue('bottomNavShowSelectedLabels'),
    showUnselectedLabels: settingValue('bottomNavShowUnselectedLabels'),
  },
  navigationBar: {
    background: faded(settingValue('navBarBackgroundSchemeColor').or({ material2: 'surfaceVariant' }), 'navBarOpacity'),
    indicator: faded(settingValue('navBarIndicatorSchemeColor').or('primary/24'), 'navBarIndicatorOpacity', 0.24),
    selectedIcon: settingValue('navBarSelectedItemSchemeColor').or('primary'),
    selectedLabel: settingValue('navBarSelectedLabelSchemeColor').or('primary'),
    unselectedIcon: barItem,
    unselectedLabel: barItem,
    elevation: elevation('navigationBarElevation'),
    height: settingValue('navBarHeight'),
    indicatorRadius: settingValue('navBarIndicatorBorderRadius'),
    labelBehavior: settingValue('navBarLabelBehavior'),
  },
  navigationRail: {
    background: faded(settingValue('navRailBackgroundSchemeColor').or('background'), 'navRailOpacity'),
    indicator: faded(settingValue('navRailIndicatorSchemeColor').or('primary/24'), 'navRailIndicatorOpacity', 0.24),
    selectedIcon: settingValue('navRailSelectedItemSchemeColor').or('primary'),
    selectedLabel: settingValue('navRailSelectedLabelSchemeColor').or('primary'),
    unselectedIcon: railItem,
    unselectedLabel: railItem,
    elevation: elevation('navigationRailElevation'),
    indicatorRadius: settingValue('navRailIndicatorBorderRadius'),
    useIndicator: settingValue('navRailUseIndicator'),
    labelType: settingValue('navRailLabelType'),
  },
  drawer: {
    background: settingValue('drawerBackgroundSchemeColor').or('surface'),
    item: settingValue('drawerUnselectedItemSchemeColor').or(foregroundOn('drawerBackgroundSchemeColor')),
    selectedItem: settingValue('drawerSelectedItemSchemeColor').or(foregroundOn('drawerIndicatorSchemeColor')),
    indicator: faded(settingValue('drawerIndicatorSchemeColor').or('secondaryContainer'), 'drawerIndicatorOpacity'),
    elevation: settingValue('drawerElevation'),
    radius: radius('drawerBorderRadius').or({ material2: 16 }),
    width: settingValue('drawerWidth').or({ material3: 360 }),
    indicatorWidth: settingValue('drawerIndicatorWidth').or(
      option(['drawerWidth'], ({ drawerWidth }) => drawerWidth && drawerWidth - 24),
    ),
    indicatorRadius: radius('drawerIndicatorBorderRadius'),
  },
};
