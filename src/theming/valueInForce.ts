import { type ComponentName, componentValues } from '../toolkit/theme/componentValues';
import type { Brightness } from '../toolkit/theme/Theme';
import { componentOptions } from './componentOptions';
import { engineDefaults } from './engineDefaults';
import type { Option } from './option';
import { type ThemeSettingKey, themeSettings } from './settings';
import { settingsByBrightness, type ThemeInput } from './ThemeInput';

/** A value as the tables write it: a colour by its name, a number, a choice. */
export type PlainValue = string | number | boolean;

/** What holds even without component themes: these settings, in these components. */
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

type Versions = Partial<Record<'material3' | 'material2', PlainValue | Record<Brightness, PlainValue>>>;
type Table<Row> = Record<string, Record<string, Row>>;

/** One value of a component, and all that the tables say of it. */
export interface ComponentPart {
  component: ComponentName;
  name: string;
  kind: string;
  plain: Versions;
  engine: Versions | undefined;
  option: Option | undefined;
}

export const componentParts: readonly ComponentPart[] = Object.entries(
  componentValues as Table<Versions & { kind: string }>,
).flatMap(([component, values]) =>
  Object.entries(values).map(([name, plain]) => ({
    component: component as ComponentName,
    name,
    kind: plain.kind,
    plain,
    engine: (engineDefaults as Table<Versions>)[component]?.[name],
    option: (componentOptions as Table<Option>)[component]?.[name],
  })),
);

function standardOf(versions: Versions | undefined, { useMaterial3, brightness }: ThemeInput): PlainValue | undefined {
  const value = versions?.[useMaterial3 ? 'material3' : 'material2'];
  return typeof value === 'object' ? value[brightness] : value;
}

/** What the owner chose, or else the engine's default, or else that of plain Material. */
export function valueInForce(input: ThemeInput, { component, plain, engine, option }: ComponentPart): PlainValue {
  const themed = input.useThemingEngine && (input.useSubThemes || alwaysThemed.includes(component));
  if (themed || component === 'systemNavigationBar') {
    const toolkitLook = !input.useSubThemes || (input.useToolkitDefaults && navigators.includes(component));
    const standard = toolkitLook ? undefined : standardOf(engine, input);
    const source = input.useSubThemes ? input : withoutComponentSettings(input);
    const value = option?.choose(source, standard as never) ?? standard;
    if (value != null) return value;
  }
  return standardOf(plain, input)!;
}
