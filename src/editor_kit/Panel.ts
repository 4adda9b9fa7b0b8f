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
 * The rows with which one kind of record is edited, from top to bottom; `PanelRows` draws them, and `PanelPage` gives
 * them a page of their own. A row names a field that its control can edit, or it doesn't compile.
 */
export type Panel<Edited> = readonly PanelRow<Edited>[];

export type PanelRow<Edited> = {
  /** Shows the row only while this holds. */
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

/** The controls that edit a field, each drawn by a component of its own. */
export type FieldControl =
  | ('text' | 'longText' | 'texts' | 'number' | 'slider' | 'switch')
  | ('choice' | 'radios' | 'date' | 'color' | 'picture' | 'icon');

/** What a control is told about itself; its value and what a change does come from the field. */
type FieldRow<Edited, Control extends FieldControl, Props, Field> = {
  control: Control;
  field: Field;
  /** What else a change brings with it: a switch may turn others off. */
  also?: (record: Edited) => void;
} & Omit<Props, 'value' | 'onChange' | 'action'>;

interface ColorRowProps<Edited> extends Omit<ColorFieldProps, 'remember' | 'inTheme'> {
  /** The colour in force while the record has none. */
  inTheme?: (theme: Theme, record: Edited) => Color;
  /** Where a colour brings other changes with it: notes what is there, and gives what "Cancel" does. */
  remember?: (record: Edited) => () => void;
}

/** Chosen or typed on a page of its own. */
type PickedRow<Edited, Control extends FieldControl, Props, Value> = {
  [Field in FieldsOf<Edited, Value>]: FieldRow<Edited, Control, Props, Field> & Unsettable<Edited[Field]>;
}[FieldsOf<Edited, Value>];

interface Unsettable<Value> {
  /** Offers to take away what is there, which leaves this. */
  unset?: { to: Value; label?: string };
}

type SwitchRow<Edited> =
  | (FieldRow<Edited, 'switch', BoolFieldSwitchProps, FieldsOf<Edited, boolean>> & { on?: undefined })
  | {
      [Field in keyof Edited]: FieldRow<Edited, 'switch', BoolFieldSwitchProps, Field> & {
        /** What it stores in place of true and false. */
        on: Edited[Field];
        off: Edited[Field];
      };
    }[keyof Edited];

/** One of a field's members, out of a menu or out of radio buttons that are all in view. */
type ChoiceRow<Edited> = {
  [Field in keyof Edited]: NonNullable<Edited[Field]> extends string | number
    ? FieldRow<Edited, 'choice' | 'radios', OptionDropdownFieldProps<Edited[Field]>, Field>
    : never;
}[keyof Edited];

/** What leads to a page says about it. */
interface Way<Edited> {
  label: string;
  /** The page's, where it isn't the label. */
  title?: string;
  icon?: Glyph;
  /** In place of an icon. */
  picture?: (record: Edited) => ReactNode;
  /** What is set there now, as the row's second line. */
  value?: (record: Edited) => ReactNode;
  /** Keeps in view what is changed on the page. */
  preview?: (record: Edited) => ReactNode;
  /** The piece that the preview turns to, where that isn't the record of the page. */
  subject?: (record: Edited) => object;
  /** Buttons in the page's bar. */
  actions?: (record: Edited) => ReactNode;
  /** Where only one of the app's two themes has it. */
  brightness?: Brightness;
}

/** Leads to a page that was built for it. */
export interface PageRow<Edited> extends Omit<Way<Edited>, 'title' | 'preview' | 'subject' | 'actions' | 'brightness'> {
  control: 'page';
  open: (record: Edited, views: Views) => unknown;
  /** The rows of a page that isn't made of a panel alone, so that a search finds what they say. */
  shows?: readonly object[];
  unset?: Unset<Edited>;
}

/** Offers "Unset", or what its label says, while there is something to take away. That leaves other values. */
export interface Unset<Edited> {
  label?: string;
  when: (record: Edited) => boolean;
  to: () => Partial<Edited>;
}

/** Leads to further rows on a page of their own. */
export type PanelPageRow<Edited> = Way<Edited> & {
  control: 'page';
  open?: undefined;
  /** A button at its lower edge that closes the page, as on the form that it belongs to. */
  accept?: string;
} & RowsOf<Edited>;

/** Leads to a list that the owner adds to, puts in order, edits and takes from. */
type ListRow<Edited> = {
  [Field in keyof Edited]: Edited[Field] extends (infer Entry extends object)[]
    ? Way<Edited> & { control: 'list'; field: Field; of: ListKind<Entry> }
    : never;
}[keyof Edited];

/** Rows that belong together, under a heading where there is a label. */
type GroupRow<Edited> = {
  control: 'group';
  label?: string;
  /** What an owner has to know before they change them. */
  note?: string;
} & RowsOf<Edited>;

/** With a field they edit the record it holds. */
export type RowsOf<Edited> =
  | { field?: undefined; rows: Panel<Edited> }
  | {
      [Field in keyof Edited]: NonNullable<Edited[Field]> extends object
        ? { field: Field; rows: Panel<NonNullable<Edited[Field]>> } & (null extends Edited[Field]
            ? MissingRecord<Edited[Field]>
            : { type?: undefined })
        : never;
    }[keyof Edited];

/** Where a field may hold no record, the first change makes one, or "Add" does. Looking doesn't. */
interface MissingRecord<Held> extends Unsettable<null> {
  type: { make(): NonNullable<Held>; write(record: NonNullable<Held>): unknown };
  /** How things look without one. A new one begins with it, so that the first change is the only one. */
  inForce?: (theme: Theme) => Partial<NonNullable<Held>>;
  /** Offers to make it, under this word. Without `inForce` there are no rows before. */
  add?: string;
}
