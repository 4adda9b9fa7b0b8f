import { reaction } from 'mobx';
import { useEffect, useMemo } from 'react';

export interface RecordMaker {
  make(): object;
  write(record: object): unknown;
}

/**
 * The record in a field of another one; without a field, that one. Where the field holds none, it is a new record that
 * comes into the field with its first change: who only looks changes nothing.
 */
export function useHeldRecord(owner: Record<string, unknown>, field = '', type?: RecordMaker): object {
  const held = field ? (owner[field] as object | null) : owner;
  const isMissing = held === null;
  const fresh = useMemo(() => (isMissing ? type?.make() : undefined), [isMissing, type]);
  useEffect(() => {
    if (!type || !fresh) return;
    return reaction(
      () => type.write(fresh),
      () => {
        owner[field] = fresh;
      },
    );
  }, [owner, field, type, fresh]);
  return held ?? fresh!;
}
