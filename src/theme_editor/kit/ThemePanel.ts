import type { ComponentType, ReactNode } from 'react';
import type { EditorIconName } from '../../catalogues/icons/editorIcons';
import type { FieldsOf } from '../../model/record';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import type { SettingName } from '../../theming/option';
import type { ThemeSettingValues } from '../../theming/settings';
import type { ThemeInput } from '../../theming/ThemeInput';
import type { SchemeColorRole } from '../../toolkit/theme/colorRoles';
import type { Overwrite } from './useOverwrite';

/**
 * The rows with which a part of the theme is edited, from top to bottom; `ThemeRows` draws them. A row names a setting,
 * and where light and dark have one each, it edits that of the mode in view.
 */
export type ThemePanel = readonly ThemeRow[];

export type ThemeRow = {
  /** Shows the row only while this holds. */
  when?: (theme: ThemeInput) => boolean;
} & (
  | RoleRow
  | SliderRow
  | ChoiceRow
  | SwitchRow
  | ActionRow
  /** A line, and under it the heading of what follows. */
  | ({ control: 'section' } & Said)
  | NoteRow
  | SampleRow
  /** Components that have the rows in their midst. */
  | { control: 'sampleAround'; sample: (rows: ReactNode) => ReactNode; rows: ThemePanel }
  /** What no other row can show. */
  | { control: 'view'; view: ComponentType<ThemeViewProps> }
  | GroupRow
);

export interface ThemeViewProps {
  /** Whose theme is edited. */
  store: ThemeSettingsStore;
}

/** What is said may depend on the settings in force; a scheme's own colours come from all that are kept. */
export type Text = string | ((theme: ThemeInput, kept: Readonly<ThemeSettingValues>) => string | undefined);

interface Said {
  label?: Text;
  /** Opens at a press of the information button. */
  explanation?: ReactNode | ((theme: ThemeInput) => ReactNode);
}

/** Components in the theme of the moment. */
interface SampleRow {
  control: 'sample';
  sample: ReactNode;
  /** Lets rows of their own reach from edge to edge. */
  isWide?: true;
  /** On a ground of its own, for what has the colour of a page. */
  hasGround?: true;
}

interface NoteRow extends Said {
  control: 'note';
  /** Always in view, unlike an explanation. */
  text?: ReactNode | Text;
}

/** What the rows that change something have in common. */
export interface AnyRow extends Said {
  /** While this doesn't hold, the row is at rest and shows what is in force. Without it: while components are themed. */
  enabled?: (theme: ThemeInput) => boolean;
}

interface Edits<Setting> extends AnyRow {
  setting: Setting & SettingName;
  /** A second line. */
  hint?: Text;
  /** Also at rest the row shows what is stored. */
  isShownAtRest?: true;
}

/** A colour by its role in the scheme. */
export interface RoleRow extends Edits<FieldsOf<ThemeInput, SchemeColorRole>> {
  control: 'role';
  /** What the row says while no role is chosen, where the theme doesn't tell it in one word. */
  whenUnset?: Text;
  /** Stands right before the name of the color. */
  prefix?: Text;
}

/** A number. `ranges.ts` has the usual kinds. */
export interface SliderRow extends Edits<FieldsOf<ThemeInput, number>> {
  control: 'slider';
  /** A short word over the value. */
  caption: string;
  /** The smallest value. Where a setting may be unset, the position one step below stands for that. */
  min: number;
  max: number;
  step: number;
  decimals?: number;
  /** Written after the number. */
  unit?: string;
  /** Stored as a share of one. */
  isPercent?: boolean;
  /** Writes the value in a way of its own. */
  write?: (value: number) => string;
  /** Where the thumb stands at rest, where that isn't the number in force. */
  atRest?: number;
  /** What the row says while nothing is chosen or it is at rest, where that isn't the theme's number. */
  whenUnset?: Text;
}

/** One of a few values: out of a menu, or out of buttons that are all in view. */
type ChoiceRow = {
  [Setting in SettingName]: NonNullable<ThemeInput[Setting]> extends string | number | boolean
    ? Edits<Setting> & {
        choices: readonly Choice<ThemeInput[Setting]>[];
      } & (
          | {
              control: 'choice';
              /** The icons stand by themselves, not in swatches. */
              isPlain?: boolean;
            }
          | {
              control: 'buttons';
              /** What a tap on the row itself chooses, where that isn't the next button. */
              next?: (theme: ThemeInput) => ThemeInput[Setting];
            }
        )
    : never;
}[SettingName];

/** A value, also none where the setting may be unset. A row at rest shows that one, or else what is in force. */
export interface Choice<Value> {
  value: Value;
  /** Without it the value itself. */
  label?: Text;
  /** What the row says while this is chosen, where that is more than the label. */
  text?: Text;
  /** For a row that has none of its own. */
  explanation?: ReactNode;
  /** Menus have one of their own for no value. A button without any shows its label, and with null nothing. */
  icon?: EditorIconName | null;
  /** In place of an icon, what one alone can't show. */
  picture?: ReactNode;
  /** Without an icon, or behind it: a role, or a colour as `#004881`. */
  color?: Text;
  /** How much darker than that it is in the menu, in percent. */
  shade?: number;
}

export type SwitchRow = {
  control: 'switch';
  /** For a row that isn't explained while it can't be used. Others are. */
  isSilentAtRest?: boolean;
  /** What it switches on is there while the row is at rest. */
  isOnAtRest?: boolean;
} & (
  | (Edits<FieldsOf<ThemeInput, boolean>> & { on?: undefined })
  | {
      [Setting in SettingName]: Edits<Setting> & {
        /** What it stores in place of true and false. */
        on: ThemeInput[Setting];
        off: ThemeInput[Setting];
      };
    }[SettingName]
);

export interface ActionRow extends AnyRow, Overwrite {
  control: 'action';
  button: string;
  change: (store: ThemeSettingsStore, theme: ThemeInput) => void;
}

/** Rows that stand side by side where there is room. */
export interface GroupRow extends AnyRow {
  control: 'group';
  rows: ThemePanel;
}

/** Whether the engine gives components their own settings. */
export const isThemed = (theme: ThemeInput) => theme.useThemingEngine && theme.useSubThemes;
export const isThemedMaterial3 = (theme: ThemeInput) => isThemed(theme) && theme.useMaterial3;
export const hasEngine = (theme: ThemeInput) => theme.useThemingEngine;
export const always = () => true;

/** What is said by day and by night. */
export const byMode =
  (light: string, dark: string) =>
  ({ brightness }: ThemeInput): string =>
    brightness === 'light' ? light : dark;
/** `Light elevation` or `Dark elevation`, whichever is edited. */
export const perMode = (label: string) => byMode(`Light ${label}`, `Dark ${label}`);
