import { chosen, faded, on, option, radius, type SettingName, unselected } from '../option';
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
    background: faded(chosen('bottomNavBarBackgroundSchemeColor').or('background'), 'bottomNavigationBarOpacity'),
    selectedIcon: chosen('bottomNavBarSelectedItemSchemeColor').or('accent'),
    selectedLabel: chosen('bottomNavBarSelectedItemSchemeColor').or('accent'),
    unselectedIcon: bottomItem,
    unselectedLabel: bottomItem,
    elevation: elevation('bottomNavigationBarElevation').or(0),
    showSelectedLabels: chosen('bottomNavShowSelectedLabels'),
    showUnselectedLabels: chosen('bottomNavShowUnselectedLabels'),
  },
  navigationBar: {
    background: faded(chosen('navBarBackgroundSchemeColor').or({ material2: 'surfaceVariant' }), 'navBarOpacity'),
    indicator: faded(chosen('navBarIndicatorSchemeColor').or('primary/24'), 'navBarIndicatorOpacity', 0.24),
    selectedIcon: chosen('navBarSelectedItemSchemeColor').or('accent'),
    selectedLabel: chosen('navBarSelectedLabelSchemeColor').or('accent'),
    unselectedIcon: barItem,
    unselectedLabel: barItem,
    elevation: elevation('navigationBarElevation'),
    height: chosen('navBarHeight'),
    indicatorRadius: chosen('navBarIndicatorBorderRadius'),
    labelBehavior: chosen('navBarLabelBehavior'),
  },
  navigationRail: {
    background: faded(chosen('navRailBackgroundSchemeColor').or('background'), 'navRailOpacity'),
    indicator: faded(chosen('navRailIndicatorSchemeColor').or('primary/24'), 'navRailIndicatorOpacity', 0.24),
    selectedIcon: chosen('navRailSelectedItemSchemeColor').or('accent'),
    selectedLabel: chosen('navRailSelectedLabelSchemeColor').or('accent'),
    unselectedIcon: railItem,
    unselectedLabel: railItem,
    elevation: elevation('navigationRailElevation'),
    indicatorRadius: chosen('navRailIndicatorBorderRadius'),
    useIndicator: chosen('navRailUseIndicator'),
    labelType: chosen('navRailLabelType'),
  },
  drawer: {
    background: chosen('drawerBackgroundSchemeColor').or('surface'),
    item: chosen('drawerUnselectedItemSchemeColor').or(on('drawerBackgroundSchemeColor')),
    selectedItem: chosen('drawerSelectedItemSchemeColor').or(on('drawerIndicatorSchemeColor')),
    indicator: faded(chosen('drawerIndicatorSchemeColor').or('secondaryContainer'), 'drawerIndicatorOpacity'),
    elevation: chosen('drawerElevation'),
    radius: radius('drawerBorderRadius').or({ material2: 16 }),
    width: chosen('drawerWidth').or({ material3: 360 }),
    indicatorWidth: chosen('drawerIndicatorWidth').or(
      option(['drawerWidth'], ({ drawerWidth }) => drawerWidth && drawerWidth - 24),
    ),
    indicatorRadius: radius('drawerIndicatorBorderRadius'),
  },
};
