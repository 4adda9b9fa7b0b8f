import type { ReactNode } from 'react';
import type { Glyph } from '../catalogues/icons/glyph';
import type { Color } from '../model/color';
import type { FieldsOf } from '../model/record';
import type { Views } from '../toolkit/navigation/useViews';
import type { Brightness, Theme } from '../toolkit/theme/Theme';
import type { BoolFieldSwitchProps } from './BoolFieldSwitch';
import type { ColorFieldProps } from './ColorField';
import type { DateTimeFieldProps } from './DateTimeField';
import type { IconFieldProps } from './IconField';
import type { LabelledTextFieldProps } from './LabelledTextField';
import type { LongTextFieldProps } from './LongTextField';
import type { ListKind } from './lists/ListKind';
import type { OptionDropdownFieldProps } from './OptionDropdownField';
import type { PictureFieldProps } from './PictureField';
import type { TextListFieldProps } from './TextListField';
import type { NumberFieldProps } from './useNumberText';

/**
 * The rows that edit one kind of record, from top to bottom. `PanelRows` draws them, and `PanelPage` gives them a page.
 * A row compiles only if its control can edit the field that it names.
 */
export type Panel<Edited> = readonly PanelRow<Edited>[];

export type PanelRow<Edited> = {
  /** The row is shown only while this returns true. */
  when?: (record: Edited) => boolean;
} & (
  | FieldRow<Edited, 'text', LabelledTextFieldProps, FieldsOf<Edited, string>>
  | FieldRow<Edited, 'texts', TextListFieldProps, FieldsOf<Edited, string[]>>
  | FieldRow<Edited, 'number' | 'slider', NumberFieldProps, FieldsOf<Edited, number>>
  | SwitchRow<Edited>
  | FieldRow<Edited, 'date', DateTimeFieldProps, FieldsOf<Edited, string>>
  | PickedRow<Edited, 'color', ColorRowProps<Edited>, Color>
  | PickedRow<Edited, 'longText', LongTextFieldProps, string>
  | PickedRow<Edited, 'picture', PictureFieldProps, string>
  | PickedRow<Edited, 'icon', IconFieldProps, string>
  | ChoiceRow<Edited>
  | PageRow<Edited>
  | PanelPageRow<Edited>
  | ListRow<Edited>
  | GroupRow<Edited>
  | { control: 'custom'; draw: (record: Edited) => ReactNode }
);

/** Controls that edit a single field. `PanelRows` has a component for each. */
export type FieldControl =
  | ('text' | 'longText' | 'texts' | 'number' | 'slider' | 'switch')
  | ('choice' | 'radios' | 'date' | 'color' | 'picture' | 'icon');

/** A row takes its control's props, except for the value and the change handler, which come from the field. */
type FieldRow<Edited, Control extends FieldControl, Props, Field> = {
  control: Control;
  field: Field;
  /** Called after each change, for fields that depend on this one: one switch may turn off another. */
  also?: (record: Edited) => void;
} & Omit<Props, 'value' | 'onChange' | 'action'>;

interface ColorRowProps<Edited> extends Omit<ColorFieldProps, 'remember' | 'inTheme'> {
  /** The colour in force while the record's own is null. */
  inTheme?: (theme: Theme, record: Edited) => Color;
  /**
   * Called before the picker opens. The function that it returns undoes all changes on "Cancel"; needed where a new
   * colour also changes other fields.
   */
  remember?: (record: Edited) => () => void;
}

/** A row whose value is picked or typed on a page of its own. */
type PickedRow<Edited, Control extends FieldControl, Props, Value> = {
  [Field in FieldsOf<Edited, Value>]: FieldRow<Edited, Control, Props, Field> & Unsettable<Edited[Field]>;
}[FieldsOf<Edited, Value>];

interface Unsettable<Value> {
  /** Adds a button that sets the field to `to`. By default, its label is "Unset". */
  unset?: { to: Value; label?: string };
}

type SwitchRow<Edited> =
  | (FieldRow<Edited, 'switch', BoolFieldSwitchProps, FieldsOf<Edited, boolean>> & { on?: undefined })
  | {
      [Field in keyof Edited]: FieldRow<Edited, 'switch', BoolFieldSwitchProps, Field> & {
        /** `on` and `off` are stored in place of true and false. */
        on: Edited[Field];
        off: Edited[Field];
      };
    }[keyof Edited];

/** Chooses one of the field's possible values: `choice` from a menu, `radios` from buttons that are all in view. */
type ChoiceRow<Edited> = {
  [Field in keyof Edited]: NonNullable<Edited[Field]> extends string | number
    ? FieldRow<Edited, 'choice' | 'radios', OptionDropdownFieldProps<Edited[Field]>, Field>
    : never;
}[keyof Edited];

/** What a row that opens a page says about itself and about that page. */
interface Way<Edited> {
  label: string;
  /** The title of the opened page, if it differs from the row's label. */
  title?: string;
  icon?: Glyph;
  /** A picture to show in place of the icon. */
  picture?: (record: Edited) => ReactNode;
  /** The current setting, shown below the label. */
  value?: (record: Edited) => ReactNode;
  /** The preview on the opened page, which shows what its rows change. */
  preview?: (record: Edited) => ReactNode;
  /** The record that the preview frames and scrolls to. By default, it's the one that the opened page edits. */
  subject?: (record: Edited) => object;
  /** Buttons in the app bar of the opened page. */
  actions?: (record: Edited) => ReactNode;
  /** The theme that the preview shows, if the opened page changes only the light or only the dark one. */
  brightness?: Brightness;
}

/** A row that opens a page of its own kind, not one that consists of a panel. */
export interface PageRow<Edited> extends Omit<Way<Edited>, 'title' | 'preview' | 'subject' | 'actions' | 'brightness'> {
  control: 'page';
  open: (record: Edited, views: Views) => unknown;
  /** Rows on the opened page, so that the search through all settings finds their labels. */
  shows?: readonly object[];
  unset?: Unset<Edited>;
}

/** A button that sets the fields in `to`, shown while `when` returns true. By default, its label is "Unset". */
export interface Unset<Edited> {
  label?: string;
  when: (record: Edited) => boolean;
  to: () => Partial<Edited>;
}

/** A row that opens a page with further rows. */
export type PanelPageRow<Edited> = Way<Edited> & {
  control: 'page';
  open?: undefined;
  /** The label of a button at the lower edge of the opened page, which closes it. */
  accept?: string;
} & RowsOf<Edited>;

/** A row that opens a list in which the owner adds, sorts, edits and deletes entries. */
type ListRow<Edited> = {
  [Field in keyof Edited]: Edited[Field] extends (infer Entry extends object)[]
    ? Way<Edited> & { control: 'list'; field: Field; of: ListKind<Entry> }
    : never;
}[keyof Edited];

/** Rows that belong together, under a heading if there is a `label`. */
type GroupRow<Edited> = {
  control: 'group';
  label?: string;
  /** A note above the rows, for what owners should know before they change anything. */
  note?: string;
} & RowsOf<Edited>;

/** Rows that edit the record itself or, with `field`, the record in that field. */
export type RowsOf<Edited> =
  | { field?: undefined; rows: Panel<Edited> }
  | {
      [Field in keyof Edited]: NonNullable<Edited[Field]> extends object
        ? { field: Field; rows: Panel<NonNullable<Edited[Field]>> } & (null extends Edited[Field]
            ? MissingRecord<Edited[Field]>
            : { type?: undefined })
        : never;
    }[keyof Edited];

/**
 * How a row creates the record of a field that may be null. The first change creates it, or the "Add" button; opening
 * the page doesn't.
 */
interface MissingRecord<Held> extends Unsettable<null> {
  type: { make(): NonNullable<Held>; write(record: NonNullable<Held>): unknown };
  /**
   * The values in force while the record is missing. A new record starts with them, so that the first change changes
   * nothing else.
   */
  inForce?: (theme: Theme) => Partial<NonNullable<Held>>;
  /** The label of a button that creates the record. Without `inForce`, the rows appear only after that. */
  add?: string;
}
