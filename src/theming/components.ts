import { type Argb, blendOver, opacityOf, withOpacity } from '../toolkit/theme/color';
import { type SchemeColorRole, schemeColorRoles } from '../toolkit/theme/colorRoles';
import { colorOf } from '../toolkit/theme/componentDefaults';
import {
  type ColorDefault,
  type ComponentName,
  type ComponentValues,
  componentValues,
} from '../toolkit/theme/componentValues';
import type { Brightness, Theme } from '../toolkit/theme/Theme';
import type { ColorScheme } from './colorScheme';
import { componentOptions, type Option } from './componentOptions';
import { type EngineColor, engineDefaults } from './engineDefaults';
import { adaptiveChoiceApplies } from './platformRules';
import { type ThemeSettingKey, themeSettings } from './settings';
import { settingsByBrightness, type ThemeInput } from './ThemeInput';

type Values = Record<string, number>;
type Standard = string | number | boolean | undefined;

/** Settings that hold without component themes, and the components that they touch. */
const alwaysInForce = new Set<string>([
  'brightness',
  'useMaterial3',
  'useSubThemes',
  'appBarStyle',
  'appBarOpacity',
  'appBarElevation',
  'bottomAppBarElevation',
  'transparentStatusBar',
  'tabBarStyle',
  'tooltipsMatchBackground',
  'sysNavBarStyle',
  'sysSysNavBarOpacity',
  'useSysNavDivider',
]);
const alwaysThemed: readonly ComponentName[] = ['appBar', 'bottomAppBar', 'tabBar', 'tooltip', 'systemNavigationBar'];
const navigators: readonly ComponentName[] = ['bottomNavigationBar', 'navigationBar', 'navigationRail'];

const withoutComponentSettings = (input: ThemeInput): ThemeInput =>
  new Proxy(input, {
    get(all, name: keyof ThemeInput) {
      if (alwaysInForce.has(name)) return all[name];
      const key = settingsByBrightness[name as keyof typeof settingsByBrightness]?.[0] ?? name;
      return themeSettings[key as ThemeSettingKey].default;
    },
  });

const atBrightness = (value: unknown, brightness: Brightness): Standard =>
  typeof value === 'object' && value !== null
    ? (value as Record<Brightness, Standard>)[brightness]
    : (value as Standard);

/** What the engine gives a component's value in place of the plain Material default. */
function engineDefault(input: ThemeInput, component: ComponentName, name: string): Standard {
  if (!input.useSubThemes || (input.useToolkitDefaults && navigators.includes(component))) return undefined;
  const values: Record<string, { material3?: unknown; material2?: unknown }> = engineDefaults[component] ?? {};
  return atBrightness(values[name]?.[input.useMaterial3 ? 'material3' : 'material2'], input.brightness);
}

/** The value as the tables write it: a colour by name, a number, a choice. */
export function componentValue(input: ThemeInput, component: ComponentName, name: string): Standard {
  const themed = input.useThemingEngine && (input.useSubThemes || alwaysThemed.includes(component));
  if (themed || component === 'systemNavigationBar') {
    const standard = engineDefault(input, component, name);
    const options: Record<string, Option> = componentOptions[component] ?? {};
    const chosen = options[name]?.choose(
      input.useSubThemes ? input : withoutComponentSettings(input),
      standard as never,
    );
    if (chosen != null) return chosen;
    if (standard !== undefined) return standard;
  }
  const values: Record<string, { material3: unknown; material2: unknown }> = componentValues[component];
  return atBrightness(values[name]![input.useMaterial3 ? 'material3' : 'material2'], input.brightness);
}

const mixed = (color: Argb, tint: Argb, share: number) =>
  withOpacity(blendOver(withOpacity(tint, share), withOpacity(color, 1)), opacityOf(color));

/** The colours that only the engine names. */
function engineColors({ colors, appBarColor, onAppBarColor }: ColorScheme, light: boolean): Record<EngineColor, Argb> {
  const [ink, paper] = light ? [0xff111111, 0xffffffff] : [0xffffffff, 0xff111111];
  const deep = schemeColorRoles.map((role) => [`deep-${role}`, mixed(colors[role], ink, light ? 0.45 : 0.6)]);
  return {
    ...(Object.fromEntries(deep) as Record<`deep-${SchemeColorRole}`, Argb>),
    tintedInk: mixed(ink, colors.primary, 0.08),
    tintedPaper: mixed(paper, colors.primary, 0.04),
    materialSurface: light ? 0xffffffff : 0xff121212,
    systemBar: light ? 0xffffffff : 0xff000000,
    schemeAppBar: appBarColor,
    onSchemeAppBar: onAppBarColor,
    midPrimary: mixed(colors.primary, 0xff808080, 0.5),
  };
}

/** The value that shows a component's own colour, which its disabled parts and its ink take a hint of. */
const ownColors: { [Component in ComponentName]?: keyof (typeof componentValues)[Component] } = {
  elevatedButton: 'foreground',
  filledButton: 'background',
  tonalButton: 'background',
  outlinedButton: 'foreground',
  textButton: 'foreground',
  toggleButtons: 'selectedBackground',
  segmentedButton: 'selectedBackground',
  floatingButton: 'background',
  switch: 'selectedTrack',
  checkBox: 'selectedFill',
  radio: 'selected',
  slider: 'activeTrack',
  textField: 'focusedBorder',
  chip: 'selectedBackground',
  tabBar: 'selected',
};

function tint(input: ThemeInput, components: Record<string, Values>): void {
  for (const [component, own] of Object.entries(ownColors)) {
    const values = components[component]!;
    // One theme serves filled and tonal buttons: tinted before a colour is chosen, the two would look the same.
    const shared = /^(filled|tonal)Button$/.test(component) && !input.filledButtonSchemeColor;
    for (const name of Object.keys(values)) {
      if (
        (name.startsWith('disabled') && input.tintedDisabledControls && !shared) ||
        (name === 'overlay' && input.interactionEffects)
      ) {
        values[name] = mixed(values[name]!, values[own as string]!, 0.35);
      }
    }
  }
}

/** What the platform rules take away from or give back to Material 3. */
function adapt(input: ThemeInput, components: Record<string, Values>, shadow: Argb): void {
  const tintOff = adaptiveChoiceApplies(input.removeElevationTint, input);
  const shadowsBack = adaptiveChoiceApplies(input.elevationShadowsBack, input);
  for (const values of Object.values(components)) {
    if (tintOff && 'tint' in values) values.tint = 0;
    if (shadowsBack && 'shadow' in values) values.shadow = shadow;
  }
  const { appBar } = components as unknown as ComponentValues;
  if (adaptiveChoiceApplies(input.appBarScrollUnderOff, input)) appBar.scrolledElevation = appBar.elevation;
}

export function themedComponents(
  input: ThemeInput,
  scheme: ColorScheme,
  themeColors: Theme['themeColors'],
): ComponentValues {
  const { brightness } = input;
  const named = { ...themeColors, ...engineColors(scheme, brightness === 'light') };
  const palette = { brightness, colors: scheme.colors, themeColors: named };
  const components: Record<string, Values> = {};
  for (const [component, values] of Object.entries(componentValues)) {
    const effective: Values = {};
    for (const [name, { kind }] of Object.entries(values)) {
      const value = componentValue(input, component as ComponentName, name);
      effective[name] = (
        kind === 'color' && typeof value === 'string' ? colorOf(value as ColorDefault, palette) : value
      ) as number;
    }
    components[component] = effective;
  }
  if (input.useThemingEngine && input.useSubThemes) {
    tint(input, components);
    if (input.useMaterial3) adapt(input, components, scheme.colors.shadow);
  }
  return components as unknown as ComponentValues;
}
