import { contrastingRole } from '../contrastingRole';
import type { ComponentColor } from '../engineColors';
import type { AppBarStyle, SystemNavBarStyle, TabBarStyle } from '../enumerations';
import { faded, foregroundOn, option, percent, type SettingName, settingValue, versions } from '../option';
import type { ThemeInput } from '../ThemeInput';
import type { ComponentOptions } from './ComponentOptions';

const colorsOfStyles: Record<AppBarStyle, { background: ComponentColor; foreground: ComponentColor }> = {
  primary: { background: 'primary', foreground: 'onPrimary' },
  material: { background: 'materialSurface', foreground: 'onSurface' },
  surface: { background: 'surface', foreground: 'onSurface' },
  background: { background: 'background', foreground: 'onBackground' },
  scaffoldBackground: { background: 'scaffoldBackground', foreground: 'onBackground' },
  custom: { background: 'schemeAppBar', foreground: 'onSchemeAppBar' },
};

function appBarLook(input: ThemeInput) {
  const role = input.appBarBackgroundSchemeColor;
  if (role) return { background: role, foreground: contrastingRole[role] };
  const unset = input.useMaterial3 ? 'surface' : input.brightness === 'light' ? 'primary' : 'material';
  return colorsOfStyles[input.appBarStyle ?? unset];
}
const appBarSettings = ['appBarStyle', 'appBarBackgroundSchemeColor'] as const;
const appBarForeground = option(appBarSettings, (input) => appBarLook(input).foreground);
/** The engine's app bars have no elevation by default, in Material 2 as in Material 3. */
const appBarElevation = option(['appBarElevation'], (input) => input.appBarElevation ?? 0);

interface TabColors {
  selected: ComponentColor;
  unselected: ComponentColor;
  indicator: ComponentColor;
}

/** The tab bar's colours: those that the owner has chosen, or else those of the tab bar's style. */
function tabColors(input: ThemeInput): Partial<TabColors> {
  const style = input.tabBarStyle ?? (input.useMaterial3 ? 'toolkitDefault' : 'forAppBar');
  const inked = (ink: ComponentColor) => ({ selected: ink, unselected: `${ink}/70` as ComponentColor, indicator: ink });
  const ofStyle: Record<TabBarStyle, () => Partial<TabColors>> = {
    forAppBar: () => inked(appBarLook(input).foreground),
    forBackground: () => ({ selected: 'primary', unselected: 'onSurface/70', indicator: 'primary' }),
    toolkitDefault: () => ({}),
    universal: () => inked('midPrimary'),
  };
  const item = input.tabBarItemSchemeColor;
  if (!item) return ofStyle[style]();
  const unselected = input.tabBarUnselectedItemSchemeColor ?? (input.useMaterial3 ? 'onSurfaceVariant' : item);
  const opacity = input.tabBarUnselectedItemOpacity ?? (input.useMaterial3 ? 1 : 0.7);
  return { ...ofStyle[style](), selected: item, unselected: `${unselected}/${percent(opacity)}` };
}
const tabColor = (name: keyof TabColors, ...settings: SettingName[]) =>
  option([...settings, 'tabBarStyle', ...appBarSettings], (input) => tabColors(input)[name]);

const systemBarColors: Record<SystemNavBarStyle, ComponentColor> = {
  system: 'systemBar',
  surface: 'surface',
  background: 'background',
  scaffoldBackground: 'scaffoldBackground',
  transparent: 'clear',
};

export const bars: ComponentOptions = {
  appBar: {
    background: faded(
      option(appBarSettings, (input) => appBarLook(input).background),
      'appBarOpacity',
    ),
    foreground: appBarForeground,
    icons: appBarForeground,
    actionIcons: appBarForeground,
    elevation: appBarElevation,
    scrolledElevation: versions(settingValue('appBarScrolledUnderElevation'), appBarElevation),
    statusLine: option(['transparentStatusBar'], (input) => (input.transparentStatusBar ? 'clear' : 'shadow/25')),
  },
  bottomAppBar: {
    background: settingValue('bottomAppBarSchemeColor'),
    foreground: foregroundOn('bottomAppBarSchemeColor'),
    elevation: settingValue('bottomAppBarElevation').or(versions(null, appBarElevation)),
  },
  tabBar: {
    selected: tabColor('selected', 'tabBarItemSchemeColor'),
    unselected: tabColor(
      'unselected',
      'tabBarItemSchemeColor',
      'tabBarUnselectedItemSchemeColor',
      'tabBarUnselectedItemOpacity',
    ),
    overlay: tabColor('selected', 'tabBarItemSchemeColor'),
    indicator: settingValue('tabBarIndicatorSchemeColor').or(tabColor('indicator')),
    divider: settingValue('tabBarDividerColor'),
    indicatorWeight: settingValue('tabBarIndicatorWeight'),
    indicatorTopRadius: settingValue('tabBarIndicatorTopRadius'),
    indicatorSize: settingValue('tabBarIndicatorSize'),
  },
  systemNavigationBar: {
    background: faded(
      option(['sysNavBarStyle'], (input) => systemBarColors[input.sysNavBarStyle]),
      'sysSysNavBarOpacity',
    ),
    divider: option(['useSysNavDivider'], (input) => (input.useSysNavDivider ? 'shadow/20' : null)),
  },
};
