import type { ReactNode } from 'react';
import type { Glyph } from '../catalogues/icons/glyph';
import type { Color } from '../model/color';
import type { FieldsOf } from '../model/record';
import type { Views } from '../toolkit/navigation/useViews';
import type { BoolFieldSwitchProps } from './BoolFieldSwitch';
import type { ColorFieldProps } from './ColorField';
import type { DateTimeFieldProps } from './DateTimeField';
import type { LabelledTextFieldProps } from './LabelledTextField';
import type { OptionDropdownFieldProps } from './OptionDropdownField';
import type { NumberFieldProps } from './useNumberText';

/**
 * The rows with which one kind of record is edited, from top to bottom; `PanelRows` draws them. A row names a field
 * that its control can edit, or it doesn't compile.
 */
export type Panel<Edited> = readonly PanelRow<Edited>[];

export type PanelRow<Edited> = {
  /** Shows the row only while this holds. */
  when?: (record: Edited) => boolean;
} & (
  | FieldRow<'text', LabelledTextFieldProps, FieldsOf<Edited, string>>
  | FieldRow<'number' | 'slider', NumberFieldProps, FieldsOf<Edited, number>>
  | FieldRow<'switch', BoolFieldSwitchProps, FieldsOf<Edited, boolean>>
  | FieldRow<'color', ColorFieldProps, FieldsOf<Edited, Color>>
  | FieldRow<'date', DateTimeFieldProps, FieldsOf<Edited, string>>
  | ChoiceRow<Edited>
  | PageRow<Edited>
  | GroupRow<Edited>
  | { control: 'custom'; draw: (record: Edited) => ReactNode }
);

/** What a control is told about itself; its value and what a change does come from the field. */
type FieldRow<Control extends string, Props, Field> = { control: Control; field: Field } & Omit<
  Props,
  'value' | 'onChange'
>;

/** One of a field's members, out of a menu or out of radio buttons that are all in view. */
type ChoiceRow<Edited> = {
  [Field in keyof Edited]: NonNullable<Edited[Field]> extends string | number
    ? FieldRow<'choice' | 'radios', OptionDropdownFieldProps<Edited[Field]>, Field>
    : never;
}[keyof Edited];

/** Leads to a page of its own. */
export interface PageRow<Edited> {
  control: 'page';
  label: string;
  icon?: Glyph;
  /** In place of an icon. */
  picture?: (record: Edited) => ReactNode;
  /** What is set there now, as the row's second line. */
  value?: (record: Edited) => ReactNode;
  open: (record: Edited, views: Views) => unknown;
  /** Offers "Unset" while there is something to take away. */
  unset?: { when: (record: Edited) => boolean; do: (record: Edited) => void };
}

/** Rows that belong together, under a heading where there is a label. With a field they edit the record it holds. */
type GroupRow<Edited> =
  | { control: 'group'; label?: string; field?: undefined; rows: Panel<Edited> }
  | {
      [Field in keyof Edited]: Edited[Field] extends object
        ? { control: 'group'; label?: string; field: Field; rows: Panel<Edited[Field]> }
        : never;
    }[keyof Edited];
