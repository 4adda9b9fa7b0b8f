import type { Argb } from '../toolkit/theme/color';
import type { SchemeColorRole } from '../toolkit/theme/colorRoles';
import { paint } from '../toolkit/theme/componentDefaults';
import type { ComponentName, ComponentValues } from '../toolkit/theme/componentValues';
import type { Theme, ThemeColorName } from '../toolkit/theme/Theme';
import type { ColorScheme } from './colorScheme';
import { engineColor, mixed } from './engineColors';
import { adaptiveChoiceApplies } from './platformRules';
import type { ThemeInput } from './ThemeInput';
import { componentParts, valueInForce } from './valueInForce';

type Values = Record<string, number>;

/** The value that holds each component's main colour. Disabled parts and touch effects are tinted with this colour. */
const ownColors = (material3: boolean): { [Component in ComponentName]?: keyof ComponentValues[Component] } => ({
  elevatedButton: material3 ? 'foreground' : 'background',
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
});

function tint(input: ThemeInput, components: Record<string, Values>): void {
  for (const [component, own] of Object.entries(ownColors(input.useMaterial3))) {
    const values = components[component]!;
    // Filled and tonal buttons share one theme, so tinting would make both look the same until a colour is chosen.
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

/** Applies the platform-dependent settings for elevation tints, shadows and app bars. */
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
  const light = input.brightness === 'light';
  const painted = new Map<string, Argb>();
  const find = (name: string) =>
    scheme.colors[name as SchemeColorRole] ?? themeColors[name as ThemeColorName] ?? engineColor(name, scheme, light);
  const colorOf = (written: string) => {
    if (!painted.has(written)) painted.set(written, paint(written, find));
    return painted.get(written)!;
  };
  const components: Record<string, Values> = {};
  for (const part of componentParts) {
    const value = valueInForce(input, part);
    components[part.component] ??= {};
    components[part.component]![part.name] = (
      part.kind === 'color' && typeof value === 'string' ? colorOf(value) : value
    ) as number;
  }
  if (input.useThemingEngine && input.useSubThemes) {
    tint(input, components);
    if (input.useMaterial3) adapt(input, components, scheme.colors.shadow);
  }
  return components as unknown as ComponentValues;
}
