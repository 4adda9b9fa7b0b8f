import { reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import { isSameJson, type Json } from '../model/json';

export interface RecordMaker<Made extends object> {
  make(values?: object): Made;
  write(record: Made): Json;
}

/**
 * Returns the record in a field, or a new one if the field is null. The field gets the new record only while that
 * differs from its first values, so looking at a page changes nothing.
 */
export function useLazyRecord<Field extends string, Held extends object>(
  owner: { [Name in Field]: NoInfer<Held> | null },
  field: Field,
  type: RecordMaker<Held>,
  /** The first values of a new record, by default those of its type. */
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
