import { reaction } from 'mobx';
import { useEffect, useMemo } from 'react';

/** Makes records of one kind. */
export interface RecordMaker<Made extends object> {
  make(values?: object): Made;
  write(record: Made): unknown;
}

/**
 * The record in a field of another one. Where the field holds none, it is a new record that comes into the field with its
 * first change: who only looks changes nothing.
 */
export function useHeldRecord<Field extends string, Held extends object>(
  owner: { [Name in Field]: NoInfer<Held> | null },
  field: Field,
  type: RecordMaker<Held>,
  /** What a new one begins with, where that isn't its type's defaults. */
  valuesInForce?: () => object,
): Held {
  const held = owner[field];
  const isMissing = held === null;
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was taken away begins anew
  const fresh = useMemo(() => (isMissing ? type.make(valuesInForce?.()) : undefined), [isMissing, type]);
  useEffect(() => {
    if (!fresh) return;
    return reaction(
      () => type.write(fresh),
      () => {
        owner[field] = fresh;
      },
    );
  }, [owner, field, type, fresh]);
  return held ?? fresh!;
}
