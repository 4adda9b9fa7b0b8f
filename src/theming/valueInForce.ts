import { type ComponentName, componentValues } from '../toolkit/theme/componentValues';
import { componentOptions } from './componentOptions';
import { type Option, type PlainValue, type SettingName, standardOf } from './option';
import { type ThemeSettingKey, themeSettings } from './settings';
import { settingsByBrightness, type ThemeInput } from './ThemeInput';

const alwaysThemed: readonly ComponentName[] = ['appBar', 'bottomAppBar', 'tabBar', 'tooltip', 'systemNavigationBar'];
const navigators: readonly ComponentName[] = ['bottomNavigationBar', 'navigationBar', 'navigationRail'];
/** Settings of components that apply even without component themes. */
const alwaysInForce: readonly SettingName[] = [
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
];

/** One value of a component, with its plain Material value and the option that changes it. */
export interface ComponentPart {
  component: ComponentName;
  name: string;
  kind: string;
  plain: Parameters<typeof standardOf>[0];
  option: Option<PlainValue> | undefined;
}

type Table<Row> = Record<string, Record<string, Row>>;

export const componentParts: readonly ComponentPart[] = Object.entries(
  componentValues as Table<{ kind: string; material3: PlainValue; material2: PlainValue }>,
).flatMap(([component, values]) =>
  Object.entries(values).map(([name, plain]) => ({
    component: component as ComponentName,
    name,
    kind: plain.kind,
    plain,
    option: (componentOptions as Table<Option<PlainValue>>)[component]?.[name],
  })),
);

/** Settings that have no effect until component themes are switched on. */
const needingComponentThemes = new Set<string>(
  componentParts
    .flatMap(({ option }) => (option ? [...option.settings(true), ...option.settings(false)] : []))
    .filter((name) => !alwaysInForce.includes(name)),
);

/** The settings that apply now. Without component themes, settings that need component themes have their defaults. */
export const settingsInForce = (input: ThemeInput): ThemeInput =>
  new Proxy(input, {
    get(all, name: keyof ThemeInput) {
      if (!needingComponentThemes.has(name) || (all.useThemingEngine && all.useSubThemes)) return all[name];
      const key = settingsByBrightness[name as keyof typeof settingsByBrightness]?.[0] ?? name;
      return themeSettings[key as ThemeSettingKey].default;
    },
  });

/** The owner's choice, or else the engine's default, or else the value of plain Material. */
export function valueInForce(input: ThemeInput, { component, plain, option }: ComponentPart): PlainValue {
  const isThemed = input.useThemingEngine && (input.useSubThemes || alwaysThemed.includes(component));
  if (option && (isThemed || component === 'systemNavigationBar')) {
    const hasDefaults = input.useSubThemes && !(input.useToolkitDefaults && navigators.includes(component));
    const value = option.choose(input.useSubThemes ? input : settingsInForce(input), hasDefaults);
    if (value != null) return value;
  }
  return standardOf(plain, input)!;
}
