import { expect, test } from 'vitest';
import { schemeColorRoles } from '../toolkit/theme/colorRoles';
import type { ComponentName } from '../toolkit/theme/componentValues';
import type { Theme } from '../toolkit/theme/Theme';
import { buildTheme } from './buildTheme';
import { componentOptions } from './componentOptions';
import type { Option, SettingName } from './option';
import {
  defaultThemeSettings,
  type ThemeSettingKey,
  type ThemeSettingValues,
  themeSettingKeys,
  themeSettings,
} from './settings';
import { settingsByBrightness } from './ThemeInput';

const withRadius: readonly ComponentName[] = [
  'elevatedButton',
  'filledButton',
  'tonalButton',
  'outlinedButton',
  'textButton',
  'toggleButtons',
  'segmentedButton',
  'textField',
  'chip',
  'card',
  'dialog',
  'datePicker',
  'timePicker',
  'drawer',
  'bottomSheet',
];

/** The components that a setting may change, by the beginning of the setting's name. */
const owners: Record<string, readonly ComponentName[]> = {
  defaultRadius: withRadius,
  adaptiveRadius: withRadius,
  thinBorder: ['outlinedButton', 'toggleButtons', 'segmentedButton', 'textField'],
  thickBorder: ['outlinedButton', 'textField'],
  unselectedToggle: ['switch', 'checkBox', 'radio'],
  textButton: ['textButton'],
  filledButton: ['filledButton', 'tonalButton'],
  elevatedButton: ['elevatedButton'],
  outlinedButton: ['outlinedButton'],
  toggleButtons: ['toggleButtons'],
  segmentedButton: ['segmentedButton'],
  switch: ['switch'],
  checkbox: ['checkBox'],
  radio: ['radio'],
  slider: ['slider'],
  inputDecorator: ['textField'],
  useInputDecorator: ['timePicker'],
  fab: ['floatingButton'],
  chip: ['chip'],
  card: ['card'],
  popupMenu: ['popupMenu'],
  menu: ['menu', 'menuBar', 'menuItem'],
  tooltip: ['tooltip'],
  dialog: ['dialog', 'datePicker', 'timePicker'],
  timePicker: ['timePicker'],
  snackBar: ['snackBar'],
  transparentStatusBar: ['appBar'],
  // Tabs lie in the app bar, and in Material 2 the bottom app bar takes its elevation from the app bar.
  appBar: ['appBar', 'tabBar', 'bottomAppBar'],
  bottomAppBar: ['bottomAppBar'],
  tabBar: ['tabBar'],
  drawer: ['drawer'],
  bottomSheet: ['bottomSheet'],
  bottomNav: ['bottomNavigationBar'],
  navBar: ['navigationBar'],
  navigationBar: ['navigationBar'],
  navRail: ['navigationRail'],
  navigationRail: ['navigationRail'],
  sys: ['systemNavigationBar'],
  useSysNav: ['systemNavigationBar'],
};
const ownersOf = (name: string) =>
  owners[
    Object.keys(owners)
      .filter((start) => name.startsWith(start))
      .sort((a, b) => b.length - a.length)[0]!
  ];

const selectedTab = { tabBarItemSchemeColorLight: 'tertiary', tabBarItemSchemeColorDark: 'tertiary' } as const;
/** Settings that have an effect only together with others. */
const needs: { [Name in SettingName]?: Partial<ThemeSettingValues> } = {
  adaptiveRadius: { defaultRadiusAdaptive: 9 },
  defaultRadiusAdaptive: { adaptiveRadius: 'all' },
  fabAlwaysCircular: { fabUseShape: true },
  fabBorderRadius: { fabUseShape: true },
  fabUseShape: { fabBorderRadius: 9 },
  inputDecoratorBorderSchemeColor: { inputDecoratorUnfocusedBorderIsColored: true },
  navBarOpacity: { navBarBackgroundSchemeColor: 'tertiary' },
  tabBarUnselectedItemSchemeColor: selectedTab,
  tabBarUnselectedItemOpacity: selectedTab,
  tooltipOpacity: { tooltipSchemeColor: 'tertiary' },
};

const followed = (name: SettingName, material3: boolean) =>
  Object.entries(componentOptions).flatMap(([component, values]) =>
    Object.entries(values as Record<string, Option<unknown>>)
      .filter(([, option]) => option.settings(material3).includes(name))
      .map(([value]) => `${component}.${value}`),
  );

const otherValues = (key: ThemeSettingKey, value: unknown): unknown[] => {
  const { kind, members } = themeSettings[key];
  if (kind === 'flag') return [!value];
  if (members === schemeColorRoles) return ['errorContainer'];
  return members ? members.filter((member) => member !== value) : [0, 0.4, 17];
};

const changedValues = (before: Theme, after: Theme) =>
  Object.entries(before.components).flatMap(([component, values]) =>
    Object.entries(values)
      .filter(([name, value]) => value !== (after.components as Record<string, object>)[component]![name as never])
      .map(([name]) => `${component}.${name}`),
  );

const shared = ['adaptiveRadius', 'defaultRadius', 'defaultRadiusAdaptive', 'thinBorderWidth', 'thickBorderWidth'];
const componentSettings = themeSettingKeys.slice(
  themeSettingKeys.indexOf('inputDecoratorSchemeColorLight'),
  themeSettingKeys.indexOf('tooltipOpacity') + 1,
);
const onlyMaterial3 = [
  'useM2StyleDividerInM3',
  'appBarScrolledUnderElevationLight',
  'appBarScrolledUnderElevationDark',
];
const cases = [true, false].flatMap((useMaterial3) =>
  ([...shared, 'tooltipsMatchBackground', ...componentSettings] as ThemeSettingKey[])
    .filter((key) => useMaterial3 || !onlyMaterial3.includes(key))
    .map((key) => ({ key, useMaterial3, version: useMaterial3 ? 3 : 2 })),
);

test.each(cases)('$key changes its components, and nothing else (Material $version)', ({ key, useMaterial3 }) => {
  const sides = Object.entries(settingsByBrightness).find(([, keys]) => (keys as readonly string[]).includes(key));
  const name = (sides?.[0] ?? key) as SettingName;
  const [own, other] = sides?.[1][1] === key ? (['dark', 'light'] as const) : (['light', 'dark'] as const);
  const settings = {
    ...defaultThemeSettings(),
    useMaterial3,
    // Otherwise touch effects and disabled parts would take on a component's changed colour, too.
    interactionEffects: false,
    tintedDisabledControls: false,
    ...needs[name],
  };
  const before = buildTheme(settings, own);
  const changed = otherValues(key, settings[key]).flatMap((value) => {
    const after = buildTheme({ ...settings, [key]: value }, own);
    expect({ ...after, components: null }).toEqual({ ...before, components: null });
    if (sides) expect(buildTheme({ ...settings, [key]: value }, other)).toEqual(buildTheme(settings, other));
    return changedValues(before, after);
  });
  expect(changed).not.toEqual([]);
  expect(followed(name, useMaterial3)).toEqual(expect.arrayContaining(changed));
  expect(ownersOf(name)).toEqual(expect.arrayContaining(changed.map((value) => value.split('.')[0])));
});
