import { reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import { isSameJson, type Json } from '../model/json';

export interface RecordMaker<Made extends object> {
  make(values?: object): Made;
  write(record: Made): Json;
}

/**
 * The record in a field that may be null. For null, it is a new record that is stored in the field only while it
 * differs from its first values, so that looking at a page changes nothing.
 */
export function useLazyRecord<Field extends string, Held extends object>(
  owner: { [Name in Field]: NoInfer<Held> | null },
  field: Field,
  type: RecordMaker<Held>,
  /** The first values of a new record. By default, they are those of its type. */
  valuesInForce?: () => object | undefined,
): Held {
  const held = owner[field];
  const made = useRef<{ record: Held; untouched: Json }>(null);
  // A record that was changed and then removed isn't used again.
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
