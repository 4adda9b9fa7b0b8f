import type { ReactNode } from 'react';
import type { Glyph } from '../catalogues/icons/glyph';
import type { Views } from '../toolkit/navigation/useViews';
import type { ListKind } from './lists/ListKind';
import type { Unset } from './PageTile';
import type { Panel } from './Panel';
import type { RecordMaker } from './useHeldRecord';

export type Values = Record<string, unknown>;

/** A panel's row as it is drawn for any record, after its type has checked it for its own. */
export interface DrawnRow {
  control: string;
  label: string;
  title?: string;
  field?: string;
  when?: (record: Values) => boolean;
  also?: (record: Values) => void;
  unset?: { label?: string; to?: unknown; when?: (record: Values) => boolean; do?: (record: Values) => void };
  draw?: (record: Values) => ReactNode;
  rows?: Panel<Values>;
  type?: RecordMaker<Values>;
  of?: ListKind<object>;
  open?: (record: Values, views: Views) => unknown;
  icon?: Glyph;
  picture?: (record: Values) => ReactNode;
  value?: (record: Values) => ReactNode;
  preview?: (record: Values) => ReactNode;
}

/** For observers: takes away what the row's field holds, while there is something. */
export function unsetIn(record: Values, { field = '', unset }: DrawnRow): Unset | undefined {
  if (!unset) return;
  const { label, to = null, when = () => record[field] !== to, do: takeAway } = unset;
  const leave = () => {
    record[field] = to;
  };
  return when(record) ? { label, do: takeAway ? () => takeAway(record) : leave } : undefined;
}
