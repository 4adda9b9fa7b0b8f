import type { ReactNode } from 'react';
import type { Glyph } from '../catalogues/icons/glyph';
import type { Color } from '../model/color';
import { changeWithUndo } from '../model/undo';
import type { Views } from '../toolkit/navigation/useViews';
import type { Brightness, Theme } from '../toolkit/theme/Theme';
import type { ListKind } from './lists/ListKind';
import type { FieldControl, Panel, Unset } from './Panel';
import type { RowAction } from './RowButton';
import type { RecordMaker } from './useLazyRecord';

export type Values = Record<string, unknown>;

/** A panel's row without the type of its record, since `Panel` has checked that both match. */
export interface UntypedRow {
  control: FieldControl | 'custom' | 'group' | 'list' | 'page';
  label: string;
  title?: string;
  submitLabel?: string;
  note?: string;
  field?: string;
  when?: (record: Values) => boolean;
  afterChange?: (record: Values) => void;
  inTheme?: (theme: Theme, record: Values) => Color;
  on?: unknown;
  off?: unknown;
  unset?: { label?: string; to?: unknown; when?: (record: Values) => boolean };
  draw?: (record: Values) => ReactNode;
  rows?: Panel<Values>;
  type?: RecordMaker<Values>;
  inForce?: (theme: Theme) => Values;
  add?: string;
  kind?: ListKind<object>;
  open?: (record: Values, views: Views) => unknown;
  icon?: Glyph;
  picture?: (record: Values) => ReactNode;
  value?: (record: Values) => ReactNode;
  preview?: (record: Values) => ReactNode;
  subject?: (record: Values) => object;
  actions?: (record: Values) => ReactNode;
  brightness?: Brightness;
}

/** The button that unsets something, while there is something to unset. Call this in an observer. */
export const unsetIn = <Edited extends object>(record: Edited, unset: Unset<Edited>): RowAction | undefined => {
  const { label = 'Unset', when, to } = unset;
  const remove = () => {
    const next = to(record);
    const undo = changeWithUndo(() => Object.assign(record, next));
    // Fields that are unset together, as those of a link, aren't mixed with what is set there next.
    const isNew = ([key, value]: [string, unknown]) => record[key as keyof Edited] !== value;
    const isOver = () => when(record) && Object.entries(next).some(isNew);
    return Object.assign(undo, { isOver });
  };
  return when(record) ? { label, do: remove } : undefined;
};

/** The button that unsets or creates what the row's field holds. Call this in an observer. */
export function actionIn(record: Values, { field = '', unset, add, type }: UntypedRow): RowAction | undefined {
  if (add && type && record[field] === null) {
    return {
      label: add,
      do() {
        record[field] = type.make();
      },
    };
  }
  if (!unset) return;
  const { label, to = null, when = () => record[field] !== to && record[field] !== '' } = unset;
  return unsetIn(record, {
    label,
    when,
    to: typeof to === 'function' ? (to as () => Values) : () => ({ [field]: to }),
  });
}
