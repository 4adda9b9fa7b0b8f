import type { ComponentType, ReactNode } from 'react';
import type { EditorIconName } from '../../catalogues/icons/editorIcons';
import type { FieldsOf } from '../../model/record';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import type { SettingName } from '../../theming/option';
import type { ThemeSettingValues } from '../../theming/settings';
import type { ThemeInput } from '../../theming/ThemeInput';
import type { SchemeColorRole } from '../../toolkit/theme/colorRoles';
import type { BulkChange } from './useBulkChange';

/**
 * The rows of a panel in the theme editor, from top to bottom. `ThemeRows` draws them. If a setting has a value each
 * for the light and the dark theme, its row edits the one in view.
 */
export type ThemePanel = readonly ThemeRow[];

export type ThemeRow = {
  /** The row is shown only while this returns true. */
  when?: (theme: ThemeInput) => boolean;
} & (
  | RoleRow
  | SliderRow
  | ChoiceRow
  | SwitchRow
  | ActionRow
  /** A divider. Its label is the heading of the rows below. */
  | ({ control: 'section' } & LabelledRow)
  | NoteRow
  | SampleRow
  /** A sample component that contains the rows with its settings. */
  | { control: 'sampleWithRows'; sample: (rows: ReactNode) => ReactNode; rows: ThemePanel }
  /** A component of its own, where no other kind of row fits. */
  | { control: 'view'; view: ComponentType<ThemeViewProps> }
  | GroupRow
);

export interface ThemeViewProps {
  /** The settings of the theme that is edited. */
  store: ThemeSettingsStore;
}

/**
 * A fixed text, or one that depends on the settings. `theme` has the settings in force, `kept` all that are stored,
 * even if they have no effect now.
 */
export type RowText = string | ((theme: ThemeInput, kept: Readonly<ThemeSettingValues>) => string | undefined);

interface LabelledRow {
  label?: RowText;
  /** Text that opens below the row at a press of the information button. */
  explanation?: ReactNode | ((theme: ThemeInput) => ReactNode);
}

/** Live components that show what the settings do. */
interface SampleRow {
  control: 'sample';
  sample: ReactNode;
  /** Removes the space at the sample's sides, for components that have such space themselves. */
  isWide?: true;
  /** Puts a tinted background behind components that have the same colour as the panel. */
  hasGround?: true;
}

interface NoteRow extends LabelledRow {
  control: 'note';
  /** Text below the label. Unlike an explanation, it is always visible. */
  text?: ReactNode | RowText;
}

/** The fields of all rows that can be disabled. */
export interface AnyRow extends LabelledRow {
  /** While this returns false, the row is disabled and shows the value in force. Without it, `isThemed` decides. */
  enabled?: (theme: ThemeInput) => boolean;
}

interface Edits<Setting> extends AnyRow {
  setting: Setting & SettingName;
  /** An additional line of text below the row's title. */
  hint?: RowText;
  /** The row shows the stored value even while it is disabled. */
  showsStoredWhileDisabled?: true;
}

/** Lets the owner choose a colour by its role, such as `primary`. */
export interface RoleRow extends Edits<FieldsOf<ThemeInput, SchemeColorRole>> {
  control: 'role';
  /** Text for the default colour, in place of the usual “default (primary)”. */
  whenUnset?: RowText;
  /** Text that a row inserts between the word “Color” and the name of the chosen colour. */
  prefix?: RowText;
}

/** A slider for a number. `ranges.ts` has the limits and captions of the common ones. */
export interface SliderRow extends Edits<FieldsOf<ThemeInput, number>> {
  control: 'slider';
  /** A short word above the slider's value, such as “RADIUS”. */
  caption: string;
  /** The smallest value. If the setting can be unset, the slider has one more step below it for that. */
  min: number;
  max: number;
  step: number;
  decimals?: number;
  /** Text right after the number, including a space if there should be one. */
  unit?: string;
  /** The slider shows percent, but the setting is stored as a number from 0 to 1. */
  isPercent?: boolean;
  /** Turns the slider's value into text, in place of the number with its unit. */
  write?: (value: number) => string;
  /** The number to show while the row is disabled, if it differs from the default. */
  valueWhileDisabled?: number;
  /** Text to show while no value is chosen or the row is disabled, in place of the default number. */
  whenUnset?: RowText;
}

/** Lets the owner choose one of a few values, from a menu or by buttons in the row. */
type ChoiceRow = {
  [Setting in SettingName]: NonNullable<ThemeInput[Setting]> extends string | number | boolean
    ? Edits<Setting> & {
        choices: readonly Choice<ThemeInput[Setting]>[];
      } & (
          | {
              control: 'choice';
              /** Shows the icons of the choices without a frame. */
              isPlain?: boolean;
            }
          | {
              control: 'buttons';
              /**
               * The value that a tap on the row beside the buttons chooses. By default it is the next button's value.
               */
              next?: (theme: ThemeInput) => ThemeInput[Setting];
            }
        )
    : never;
}[SettingName];

/** One of the values that a row offers. If the setting can be unset, there is a choice with the value null. */
export interface Choice<Value> {
  value: Value;
  /** By default the label is the value itself. */
  label?: RowText;
  /** Text in the row while this value is chosen. By default it is the label. */
  text?: RowText;
  /** Explains the row while this value is chosen, unless the row has an explanation itself. */
  explanation?: ReactNode;
  /** A button without an icon shows its label. Menus always use the same icon for the value null. */
  icon?: EditorIconName;
  /** Replaces the icon, where a single icon can't show the value. */
  picture?: ReactNode;
  /** Fills the swatch behind the icon. It is the name of a colour role, or a colour such as `#004881`. */
  color?: RowText;
  /** Darkens the colour in the menu by this many percent. */
  shade?: number;
}

export type SwitchRow = {
  control: 'switch';
  /** Hides the explanation while the switch is disabled. */
  hidesExplanationWhileDisabled?: boolean;
  /** Shows the switch as on while it is disabled, because the app then has the feature anyway. */
  isOnWhileDisabled?: boolean;
} & (
  | (Edits<FieldsOf<ThemeInput, boolean>> & { on?: undefined })
  | {
      [Setting in SettingName]: Edits<Setting> & {
        /** The value to store when the switch is turned on, in place of true. */
        on: ThemeInput[Setting];
        off: ThemeInput[Setting];
      };
    }[SettingName]
);

export interface ActionRow extends AnyRow, BulkChange {
  control: 'action';
  button: string;
  change: (store: ThemeSettingsStore, theme: ThemeInput) => void;
}

/** Rows that are side by side where they fit. */
export interface GroupRow extends AnyRow {
  control: 'group';
  rows: ThemePanel;
}

/** Whether component themes are switched on. Most settings of components have no effect without them. */
export const isThemed = (theme: ThemeInput) => theme.useThemingEngine && theme.useSubThemes;
export const isThemedMaterial3 = (theme: ThemeInput) => isThemed(theme) && theme.useMaterial3;
export const hasEngine = (theme: ThemeInput) => theme.useThemingEngine;
export const always = () => true;

/** Text that differs between the light and the dark theme. */
export const byMode =
  (light: string, dark: string) =>
  ({ brightness }: ThemeInput): string =>
    brightness === 'light' ? light : dark;
/** Begins a label with the mode that is edited: “Light elevation” or “Dark elevation”. */
export const perMode = (label: string) => byMode(`Light ${label}`, `Dark ${label}`);
