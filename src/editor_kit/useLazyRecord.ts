import { reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import { isSameJson, type Json } from '../model/json';

/** Makes records of one kind. */
export interface RecordMaker<Made extends object> {
  make(values?: object): Made;
  write(record: Made): Json;
}

/**
 * The record in a field of another one. Where the field holds none, it is a new record, which is in the field while it
 * differs from how it began: who only looks changes nothing, nor does who takes every change back.
 */
export function useLazyRecord<Field extends string, Held extends object>(
  owner: { [Name in Field]: NoInfer<Held> | null },
  field: Field,
  type: RecordMaker<Held>,
  /** What a new one begins with, where that isn't its type's defaults. */
  valuesInForce?: () => object | undefined,
): Held {
  const held = owner[field];
  const made = useRef<{ record: Held; untouched: Json }>(null);
  // One that was changed and then taken away isn't used again.
  if (held === null && !(made.current && isSameJson(type.write(made.current.record), made.current.untouched))) {
    const record = type.make(valuesInForce?.());
    made.current = { record, untouched: type.write(record) };
  }
  const fresh = made.current;
  useEffect(() => {
    if (!fresh) return;
    return reaction(
      () => type.write(fresh.record),
      (now) => {
        if (owner[field] !== null && owner[field] !== fresh.record) return;
        owner[field] = isSameJson(now, fresh.untouched) ? null : fresh.record;
      },
    );
  }, [owner, field, type, fresh]);
  return held ?? fresh!.record;
}
