import type { ThemeSettingValues } from '../../theming/settings';
import type { ThemeInput } from '../../theming/ThemeInput';
import { questions } from '../kit/questions';
import { radius } from '../kit/ranges';
import {
  type ActionRow,
  always,
  byMode,
  isThemed,
  type RowText,
  type SwitchRow,
  type ThemeRow,
} from '../kit/ThemePanel';

/** A row that gives a component its plain Material 3 look, after a question. */
export const material3Row = (name: string, subject: string, look: Partial<ThemeSettingValues>): ActionRow => ({
  control: 'action',
  label: `Use Material 3 default ${name} style?`,
  explanation: 'Update settings below to match M3 default values.',
  enabled: ({ useMaterial3 }) => useMaterial3,
  button: 'Set to M3',
  question: questions.material3Look(name, subject),
  outcome: `The ${subject} has its Material 3 style now`,
  change: (store) => store.setAll(look),
});

export const globalRadius = {
  ...radius,
  max: 60,
  whenUnset: (it: ThemeInput) => (isThemed(it) || it.useMaterial3 ? 'M3 defaults' : 'M2 default 4'),
};

export const defaultRadiusRow: ThemeRow = {
  ...globalRadius,
  setting: 'defaultRadius',
  label: 'Components border radius',
  explanation: `By default the border radius of all Material components follows the Material 3 design guide in M3 mode, and in M2 mode the theming engine’s defaults are mostly inspired by it. In M3 the radius varies per component. Material 2 used 4 dp on all, so set 4 to get its look.

A value set here becomes the radius of all major components. A component’s own radius overrides it.

Very small elements and components on which a high radius is a bad idea don’t follow it: PopupMenuButton, Menu, MenuBar, SubmenuButton, MenuItemButton, ToolTip, the small indicators of NavigationBar and NavigationRail, and the SnackBar. FloatingActionButton can follow it, but doesn’t by default. You can still set the radius of each. The indicator of the NavigationDrawer is as large as a button and follows it.`,
};

export const withoutGlobalRadius =
  'Does not use the global border radius setting. Avoid using large border radius on menu container.';

export const showSchemeInputRow: SwitchRow = {
  control: 'switch',
  setting: 'showSchemeInput',
  label: 'Show scheme input color values',
  enabled: always,
  explanation:
    "Turn this on to see the colors that the theming engine’s scheme begins with. This shows the used color values before any input modifiers are used on them. This includes seed generation, swapping legacy colors, swapping primary and secondary colors, seed generation, input color limiters, computed dark theme and using M3 error colors on legacy M2 schemes. In older versions the scheme input color values were always shown. This may be confusing and they are now hidden by default. Showing them may be useful to understand how the scheme defined input colors are being modified by input modifiers, but it is cluttered. If ON, scheme input color values show the colors before input modifiers, and the surrounding color is the effective theme's ColorScheme.",
};

export const themeModeRow: ThemeRow = {
  control: 'buttons',
  setting: 'themeMode',
  label: 'Theme mode',
  enabled: always,
  choices: [
    { value: 'light', label: 'Light', text: 'Theme light', icon: 'wb_sunny' },
    { value: 'system', label: 'System', text: 'Theme system', icon: 'phone_iphone' },
    { value: 'dark', label: 'Dark', text: 'Theme dark', icon: 'bedtime' },
  ],
  // A tap on the row always changes between light and dark, even while “System” is chosen.
  next: ({ brightness }) => (brightness === 'light' ? 'dark' : 'light'),
};

const typographies = new Map([
  [true, 'ON: Use M3 typography 2021 and text styles'],
  [null, 'DEFAULT: Use typography 2021 in M3 and 2018 in M2'],
  [false, 'OFF: Use M2 typography 2018 and text styles'],
]);
/** Describes the stored value, even while the row is disabled. */
const typography: RowText = (_, kept) => typographies.get(kept.useTextTheme);

export const typographyRow: ThemeRow = {
  control: 'buttons',
  setting: 'useTextTheme',
  label: 'Typography and default TextTheme',
  choices: [
    { value: false, label: 'OFF', text: typography, icon: 'radio_button_unchecked_outlined' },
    { value: null, label: 'Default (null)', text: typography, icon: 'contrast' },
    { value: true, label: 'ON', text: typography, icon: 'circle' },
  ],
};

export const tintedTextRow: SwitchRow = {
  control: 'switch',
  setting: 'blendTextTheme',
  label: byMode('Tinted light TextTheme', 'tinted dark TextTheme'),
  explanation: `A hint of tint color, typically primary, is mixed into main and primary text theme. This style may divide opinions. Keep it OFF for default black and dark grey text.

Note that in M2 Typography 2018 and 2014, some text styles in the text theme use partially transparent white or black colors, making them appear tinted when placed on colored backgrounds. The M3 Typography 2021, its default TextTheme and all styles in it are fully opaque by default.

Tinted text may not fit on a surface with a very different tint. A custom surface tint color is used for this text, for the neutral tones of seeded color schemes and for surface blends, which keeps them all in step.`,
};

export const appFontRow: SwitchRow = {
  control: 'switch',
  setting: 'useAppFont',
  label: "Use the application's font Noto Sans",
  enabled: always,
  explanation:
    "You can turn OFF using the application's custom font definition to see what the TextTheme looks like on each platform with its platform default font. It is a switch of this application, and no setting of the theming engine.",
};
