import type { ReactNode } from 'react';
import type { Glyph } from '../catalogues/icons/glyph';
import type { Views } from '../toolkit/navigation/useViews';
import type { Brightness, Theme } from '../toolkit/theme/Theme';
import type { ListKind } from './lists/ListKind';
import type { Panel } from './Panel';
import type { RowAction } from './RowButton';
import type { RecordMaker } from './useHeldRecord';

export type Values = Record<string, unknown>;

/** A panel's row as it is drawn for any record, after its type has checked it for its own. */
export interface DrawnRow {
  control: string;
  label: string;
  title?: string;
  accept?: string;
  note?: string;
  field?: string;
  when?: (record: Values) => boolean;
  also?: (record: Values) => void;
  remember?: (record: Values) => () => void;
  on?: unknown;
  off?: unknown;
  unset?: { label?: string; to?: unknown; when?: (record: Values) => boolean; do?: (record: Values) => void };
  draw?: (record: Values) => ReactNode;
  rows?: Panel<Values>;
  type?: RecordMaker<Values>;
  inForce?: (theme: Theme) => Values;
  add?: string;
  of?: ListKind<object>;
  open?: (record: Values, views: Views) => unknown;
  icon?: Glyph;
  picture?: (record: Values) => ReactNode;
  value?: (record: Values) => ReactNode;
  preview?: (record: Values) => ReactNode;
  subject?: (record: Values) => object;
  actions?: (record: Values) => ReactNode;
  brightness?: Brightness;
}

/** For observers: the button that takes away what the row's field holds, or makes it. */
export function actionIn(record: Values, { field = '', unset, add, type, also }: DrawnRow): RowAction | undefined {
  const setTo = (value: unknown) => () => {
    record[field] = value;
    also?.(record);
  };
  if (add && type && record[field] === null) return { label: add, do: () => setTo(type.make())() };
  if (!unset) return;
  const {
    label = 'Unset',
    to = null,
    when = () => record[field] !== to && record[field] !== '',
    do: takeAway = setTo(to),
  } = unset;
  return when(record) ? { label, do: () => takeAway(record) } : undefined;
}
