import { runInAction } from 'mobx';

/** A field that a change has assigned, and its value before. */
export interface Assigned {
  record: Record<string, unknown>;
  field: string;
  before: unknown;
}

let assigned: Assigned[] | undefined;

/** Records and themes call this before each assignment. */
export function noteAssignment(to: object, field: string): void {
  const record = to as Assigned['record'];
  if (assigned && !assigned.some((it) => it.record === record && it.field === field))
    assigned.push({ record, field, before: record[field] });
}

/** Makes a change, and adds what it assigns to what earlier ones have assigned. */
export function followAssignments(change: () => void, earlier: readonly Assigned[]): readonly Assigned[] {
  const outer = assigned;
  const all = [...earlier];
  assigned = all;
  try {
    runInAction(change);
  } finally {
    assigned = outer;
  }
  return all;
}
