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

/** Controls that edit a single field. */
export type FieldControl =
  | ('text' | 'longText' | 'texts' | 'number' | 'slider' | 'switch')
  | ('choice' | 'radios' | 'date' | 'color' | 'picture' | 'icon');

/** A row takes its control's props. The value and the change handler come from the field. */
type FieldRow<Edited, Control extends FieldControl, Props, Field> = {
  control: Control;
  field: Field;
  /** Called after each change, for fields that depend on this one: one switch may turn off another. */
  afterChange?: (record: Edited) => void;
} & Omit<Props, 'value' | 'onChange' | 'action'>;

interface ColorRowProps<Edited> extends Omit<ColorFieldProps, 'inTheme'> {
  /** The colour in force while the record's own is null. */
  inTheme?: (theme: Theme, record: Edited) => Color;
}

/** A row whose value is picked or typed on another page. */
type PickedRow<Edited, Control extends FieldControl, Props, Value> = {
  [Field in FieldsOf<Edited, Value>]: FieldRow<Edited, Control, Props, Field> & Unsettable<Edited[Field]>;
}[FieldsOf<Edited, Value>];

interface Unsettable<Value> {
  /** Adds a button, by default called "Unset", that sets the field to `to`. */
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

/** `choice` offers the field's values in a menu, and `radios` as buttons that are all in view. */
type ChoiceRow<Edited> = {
  [Field in keyof Edited]: NonNullable<Edited[Field]> extends string | number
    ? FieldRow<Edited, 'choice' | 'radios', OptionDropdownFieldProps<Edited[Field]>, Field>
    : never;
}[keyof Edited];

/** What a row says about itself and about the page that it opens. */
interface SubpageRow<Edited> {
  label: string;
  /** The opened page's title, if it isn't the row's label. */
  title?: string;
  icon?: Glyph;
  /** A picture in place of the icon. */
  picture?: (record: Edited) => ReactNode;
  /** The current setting, shown below the label. */
  value?: (record: Edited) => ReactNode;
  /** Shows on the opened page what its rows change. */
  preview?: (record: Edited) => ReactNode;
  /** The record that the preview frames and scrolls to, by default the edited one. */
  subject?: (record: Edited) => object;
  /** Buttons in the opened page's app bar. */
  actions?: (record: Edited) => ReactNode;
  /** The theme that the opened page changes, if it's only the light or only the dark one. */
  brightness?: Brightness;
}

/** A row that opens a page that isn't made of a panel. */
export interface PageRow<Edited>
  extends Omit<SubpageRow<Edited>, 'title' | 'preview' | 'subject' | 'actions' | 'brightness'> {
  control: 'page';
  open: (record: Edited, views: Views) => unknown;
  /** Rows on the opened page, for the search through all settings. */
  shows?: readonly object[];
  unset?: Unset<Edited>;
}

/** A button, by default called "Unset", that sets the fields in `to`. It is shown while `when` returns true. */
export interface Unset<Edited> {
  label?: string;
  when: (record: Edited) => boolean;
  to: (record: Edited) => Partial<Edited>;
}

/** A row that opens a page with further rows. */
export type PanelPageRow<Edited> = SubpageRow<Edited> & {
  control: 'page';
  open?: undefined;
  /** The label of a button that closes the opened page. */
  submitLabel?: string;
} & RowsOf<Edited>;

/** A row that opens a list to edit. */
type ListRow<Edited> = {
  [Field in keyof Edited]: Edited[Field] extends (infer Entry extends object)[]
    ? SubpageRow<Edited> & { control: 'list'; field: Field; kind: ListKind<Entry> }
    : never;
}[keyof Edited];

type GroupRow<Edited> = {
  control: 'group';
  label?: string;
  /** What owners should know before they change the group's rows. */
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

/** For a field that may be null: the first change creates its record, or the "Add" button does. */
interface MissingRecord<Held> extends Unsettable<null> {
  type: { make(): NonNullable<Held>; write(record: NonNullable<Held>): unknown };
  /** The values in force while the record is missing. A new record starts with them. */
  inForce?: (theme: Theme) => Partial<NonNullable<Held>>;
  /** The label of a button that creates the record. Without `inForce`, the rows appear only then. */
  add?: string;
}
