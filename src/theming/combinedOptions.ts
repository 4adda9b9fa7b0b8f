// Options in which several settings are weighed against each other.
import { STADIUM } from '../toolkit/theme/componentValues';
import { contrastingRole } from './contrastingRole';
import type { ComponentColor } from './engineDefaults';
import type { AppBarStyle, SystemNavBarStyle, TabBarStyle } from './enumerations';
import { chosen, faded, firstOf, option, percent, type SettingName, unselected } from './option';
import { effectiveDefaultRadius } from './platformRules';
import type { ThemeInput } from './ThemeInput';

const appBarStyleLooks: Record<AppBarStyle, { background: ComponentColor; foreground: ComponentColor }> = {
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
  return appBarStyleLooks[input.appBarStyle ?? unset];
}
const appBarSettings = ['appBarStyle', 'appBarBackgroundSchemeColor'] as const;
/** An app bar lies flat in Material 2, too. */
export const appBarElevation = option(['appBarElevation'], (input) => input.appBarElevation ?? 0);
export const appBarBackground = faded(
  option(appBarSettings, (input) => appBarLook(input).background),
  'appBarOpacity',
);
export const appBarForeground = option(appBarSettings, (input) => appBarLook(input).foreground);

interface TabColors {
  selected: ComponentColor;
  unselected: ComponentColor;
  indicator: ComponentColor;
}

/** The tab bar's style, and the colours that are chosen in its place. */
function tabColors(input: ThemeInput): Partial<TabColors> {
  const style = input.tabBarStyle ?? (input.useMaterial3 ? 'toolkitDefault' : 'forAppBar');
  const inked = (ink: ComponentColor) => ({ selected: ink, unselected: `${ink}/70` as ComponentColor, indicator: ink });
  const ofStyle: Record<TabBarStyle, () => Partial<TabColors>> = {
    forAppBar: () => inked(appBarLook(input).foreground),
    forBackground: () => ({ selected: 'accent', unselected: 'onSurface/70', indicator: 'primary' }),
    toolkitDefault: () => ({}),
    universal: () => inked('midPrimary'),
  };
  const item = input.tabBarItemSchemeColor;
  if (!item) return ofStyle[style]();
  const unselected = input.tabBarUnselectedItemSchemeColor ?? (input.useMaterial3 ? 'onSurfaceVariant' : item);
  const opacity = input.tabBarUnselectedItemOpacity ?? (input.useMaterial3 ? 1 : 0.7);
  return { ...ofStyle[style](), selected: item, unselected: `${unselected}/${percent(opacity)}` };
}
export const tabColor = (name: keyof TabColors, ...settings: SettingName[]) =>
  option([...settings, 'tabBarStyle', ...appBarSettings], (input) => tabColors(input)[name]);

/** How strongly the base colour fills a text field, 0 to 1. */
function fillOpacity({ inputDecoratorBackgroundAlpha: alpha, useMaterial3, brightness }: ThemeInput): number {
  return (alpha ?? (useMaterial3 ? 255 : brightness === 'light' ? 13 : 20)) / 255;
}
export const fieldFill = option(['inputDecoratorSchemeColor', 'inputDecoratorBackgroundAlpha'], (input) => {
  const base = input.inputDecoratorSchemeColor ?? (input.useMaterial3 ? 'surfaceVariant' : 'primary');
  return `${base}/${percent(fillOpacity(input))}`;
});
/** Text on a field whose own colour covers the page. */
export const onFieldFill = option(
  ['inputDecoratorSchemeColor', 'inputDecoratorBackgroundAlpha', 'inputDecoratorIsFilled'],
  (input) =>
    input.inputDecoratorSchemeColor && input.inputDecoratorIsFilled && fillOpacity(input) > 0.5
      ? contrastingRole[input.inputDecoratorSchemeColor]
      : null,
);
export const fieldBorder = firstOf(chosen('inputDecoratorBorderSchemeColor'), chosen('inputDecoratorSchemeColor'));
export const unfocusedFieldBorder = option(
  ['inputDecoratorUnfocusedBorderIsColored', 'inputDecoratorBorderSchemeColor', 'inputDecoratorSchemeColor'],
  (input) =>
    input.inputDecoratorUnfocusedBorderIsColored
      ? `${input.inputDecoratorBorderSchemeColor ?? input.inputDecoratorSchemeColor ?? 'primary'}/60`
      : null,
);

export const floatingButtonRadius = option(
  ['fabBorderRadius', 'fabUseShape', 'fabAlwaysCircular', 'defaultRadius', 'defaultRadiusAdaptive', 'adaptiveRadius'],
  (input) => {
    if (!input.fabUseShape) return null;
    if (input.fabAlwaysCircular) return STADIUM;
    return input.fabBorderRadius ?? effectiveDefaultRadius(input) ?? (input.useMaterial3 ? null : 16);
  },
);

const sliderIndicatorSettings = ['sliderIndicatorSchemeColor', 'sliderBaseSchemeColor', 'sliderValueTinted'] as const;
const sliderIndicatorRole = (input: ThemeInput) => input.sliderIndicatorSchemeColor ?? input.sliderBaseSchemeColor;
export const sliderIndicator = option(sliderIndicatorSettings, (input) => {
  const role = sliderIndicatorRole(input);
  return input.sliderValueTinted ? `deep-${role ?? 'primary'}/93` : role;
});
export const sliderIndicatorText = option(sliderIndicatorSettings, (input) => {
  const role = sliderIndicatorRole(input);
  return input.sliderValueTinted ? 'tintedPaper' : role && contrastingRole[role];
});

/** Tooltips are dark on a light page and light on a dark one, or the other way round. */
export const tooltipBackground = option(['tooltipsMatchBackground'], (input) => {
  if (input.useSubThemes) return input.tooltipsMatchBackground ? 'tintedPaper/95' : 'tintedInk/95';
  if (!input.tooltipsMatchBackground) return null;
  return input.brightness === 'light' ? '#fcfcfc/94' : '#444444/93';
});
export const tooltipForeground = option(['tooltipsMatchBackground'], (input) => {
  if (input.useSubThemes) return input.tooltipsMatchBackground ? 'tintedInk' : 'tintedPaper';
  return input.tooltipsMatchBackground ? 'onSurface' : null;
});

export const bottomNavigationUnselected = unselected(
  'bottomNavBarUnselectedItemSchemeColor',
  'bottomNavBarSelectedItemSchemeColor',
  'bottomNavBarMuteUnselected',
);
export const navigationBarUnselected = unselected(
  'navBarUnselectedItemSchemeColor',
  'navBarSelectedItemSchemeColor',
  'navBarMuteUnselected',
);
export const navigationRailUnselected = unselected(
  'navRailUnselectedItemSchemeColor',
  'navRailSelectedItemSchemeColor',
  'navRailMuteUnselected',
);

const systemBarColors: Record<SystemNavBarStyle, ComponentColor> = {
  system: 'systemBar',
  surface: 'surface',
  background: 'background',
  scaffoldBackground: 'scaffoldBackground',
  transparent: 'clear',
};
export const systemBarColor = faded(
  option(['sysNavBarStyle'], (input) => systemBarColors[input.sysNavBarStyle]),
  'sysSysNavBarOpacity',
);
