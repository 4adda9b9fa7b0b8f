import { _isComputingDerivation, configure, createAtom, type IAtom } from 'mobx';
import { followAssignments, noteAssignment } from './assignments';
import type { Color } from './color';
import { type Field, storedMap } from './fields';
import { type Json, type JsonMap, JsonOnDemand, jsonText, type StoredMap } from './json';
import { titleFields, titleIn } from './titles';

// Editors assign to records directly. An action is only needed to apply several changes at once.
configure({ enforceActions: 'never' });

/** Marks records, so that plain objects with the same fields, which aren't observable, don't compile in their place. */
declare class Made {
  private readonly byItsType: true;
}

type Fields = Readonly<Record<string, Field<unknown>>>;
type ValueOf<Of> = Of extends Field<infer Value, infer _Kept> ? Value : never;
type ValuesOf<Of extends Fields> = {
  -readonly [Key in keyof Of as [ValueOf<Of[Key]>] extends [never] ? never : Key]: ValueOf<Of[Key]>;
};

/**
 * Reads, writes and makes records of one kind. A record type is itself a field, so that records can contain records.
 */
export interface RecordType<Of extends Fields = Fields> extends Field<Made & ValuesOf<Of>> {
  readonly name: string;
  readonly fields: Of;
  /** Reads undefined and null like an empty object: every field gets its default. */
  read(stored?: unknown): Made & ValuesOf<Of>;
  write(record: Made & ValuesOf<Of>): { [key: string]: Json };
  make(values?: Partial<ValuesOf<Of>>): Made & ValuesOf<Of>;
  copy(record: Made & ValuesOf<Of>): Made & ValuesOf<Of>;
  reconcile(record: Made & ValuesOf<Of>, next: Made & ValuesOf<Of>): Made & ValuesOf<Of>;
}

export type RecordOf<Type extends { make(): unknown }> = ReturnType<Type['make']>;

type IsColor<Value> = keyof Color extends keyof Value ? true : false;
type Same<One, Other> = [One, Other, IsColor<One>] extends [Other, One, IsColor<Other>] ? true : false;

/**
 * The names of all fields with values of one type. `FieldsOf<Block, number>` leaves out colours, although they are
 * numbers.
 */
export type FieldsOf<Edited, Value> = {
  [Key in keyof Edited]-?: Same<NonNullable<Edited[Key]>, Value> extends true ? Key : never;
}[keyof Edited];

export const records: Record<string, RecordType> = {};

/** The part of a stored record that its fields couldn't read. Saves write it back as it came. */
interface Rest {
  /** Values under unknown keys, from a newer app or a plug-in. */
  unknown: StoredMap;
  /**
   * Unreadable values by their field's index, with the defaults in their place. Saves write each back unless its
   * default was changed.
   */
  unreadableFields: Map<number, { stored: unknown; value: unknown }>;
  /** The whole stored entry of a list, if it can't be read. */
  unread?: unknown;
}

const restText = ({ unknown, unreadableFields, unread }: Rest) =>
  jsonText([
    unknown,
    [...unreadableFields].map(([index, { stored }]) => [index, stored ?? null]),
    unread ?? null,
  ] as Json);

const isSameRest = (one?: Rest, other?: Rest) =>
  one === other || (one !== undefined && other !== undefined && restText(one) === restText(other));

/**
 * The base class of all records. A field gets its MobX atom only when an observer first reads it, because most fields
 * are never observed. The properties are only declared, because defining them would take a quarter of the time for
 * reading a design.
 */
abstract class BaseRecord {
  declare readonly values: unknown[];
  declare rest?: Rest;
  declare private atoms?: IAtom[];
  /** The JSON that was written last. If the record may have changed since then, `copy` holds its earlier values. */
  declare written?: { copy?: BaseRecord; stored: Json };
  declare private isExposed?: true;

  constructor(values: unknown[], rest?: Rest) {
    this.values = values;
    this.rest = rest;
  }

  abstract copied(): BaseRecord;

  /** Called when the record may change from now on, for example because a caller gets a list inside it. */
  markExposed() {
    if (!this.isExposed && this.written) this.written.copy = this.copied();
    this.isExposed = true;
  }

  /** Returns the JSON that was written last, unless the record has changed since then. */
  writeOnce(write: (record: BaseRecord) => JsonMap): Json {
    const { written } = this;
    if (written && (!written.copy || isUnchanged(this.values, written.copy.values))) return written.stored;
    const next: BaseRecord['written'] = { stored: new JsonOnDemand(() => write(next!.copy ?? this)) };
    if (this.isExposed) next!.copy = this.copied();
    this.written = next;
    return next!.stored;
  }

  follow(index: number, name: string) {
    this.atoms ??= [];
    this.atoms[index] ??= createAtom(name);
    this.atoms[index].reportObserved();
  }

  replace(index: number, kept: unknown) {
    if (kept === this.values[index]) return;
    this.markExposed();
    this.values[index] = kept;
    this.atoms?.[index]?.reportChanged();
  }
}

function accessor(index: number, name: string, field: Field<unknown>): PropertyDescriptor & ThisType<BaseRecord> {
  const { show, keep, watch } = field;
  return {
    get() {
      if (_isComputingDerivation()) this.follow(index, name);
      if (watch) this.values[index] = watch(this.values[index]);
      const kept = this.values[index];
      if (typeof kept === 'object') this.markExposed();
      return show ? show(kept) : kept;
    },
    set(value) {
      // A change to all entries of a list reaches unreadable entries, too, which must stay as they came.
      if (isUnread(this)) return;
      noteAssignment(this, name);
      this.replace(index, keep ? keep(value, this.values[index]) : value);
    },
  };
}

export const UNREADABLE = 'This entry can’t be read';

interface RecordOptions {
  /** The site sends these records only to be shown. Saves leave them out. */
  isReadOnly?: boolean;
  /** Recognises stored records that only a newer app understands. They are written back without additional defaults. */
  isForeign?: (stored: StoredMap) => boolean;
}

/**
 * Defines a record type by its fields, in the order of the stored keys. A value that can't be read gets its default,
 * and is written back as it came unless the owner changes it.
 */
export function record<const Of extends Fields>(
  name: string,
  description: Of,
  { isReadOnly, isForeign = () => false }: RecordOptions = {},
): RecordType<Of> {
  const names = Object.keys(description);
  const fields = Object.values(description) as unknown as Field<unknown>[];
  const keys = fields.map((field, index) => field.key ?? names[index]!);
  const known = new Set(keys);

  class Instance extends BaseRecord {
    copied() {
      return type.copy(this);
    }
  }
  fields.forEach((field, index) => {
    Object.defineProperty(Instance.prototype, names[index]!, accessor(index, names[index]!, field));
  });

  function restOf(map: StoredMap, values: readonly unknown[], unreadable: Iterable<number>): Rest | undefined {
    const unknown = Object.entries(map).filter(([key, stored]) => !known.has(key) && stored !== undefined);
    const rest: Rest = { unknown: Object.fromEntries(unknown), unreadableFields: new Map() };
    for (const index of unreadable) {
      const value = values[index];
      rest.unreadableFields.set(index, { stored: map[keys[index]!], value: fields[index]!.copy?.(value) ?? value });
    }
    return unknown.length + rest.unreadableFields.size > 0 ? rest : undefined;
  }

  const type = {
    name,
    fields: description,
    isReadOnly,

    read(stored: unknown) {
      const map = storedMap(stored);
      const values: unknown[] = new Array(fields.length);
      const unreadable: number[] = [];
      let unknown = 0;
      for (let index = 0; index < fields.length; index++) {
        // One `try` for all fields instead of one for each: a design has 100,000 fields.
        try {
          for (; index < fields.length; index++) {
            const stored = map[keys[index]!];
            if (stored !== undefined) unknown--;
            values[index] = fields[index]!.read(stored, map);
          }
        } catch (error) {
          const { isVital, read } = fields[index]!;
          if (isVital) throw new Error(`${name}, ${keys[index]}: ${(error as Error).message}`);
          values[index] = read(undefined, {});
          unreadable.push(index);
        }
      }
      if (isReadOnly) return new Instance(values);
      for (const _ in map) unknown++;
      if (isForeign(map)) return new Instance(values, restOf(map, values, fields.keys()));
      return new Instance(values, unknown + unreadable.length > 0 ? restOf(map, values, unreadable) : undefined);
    },

    placeholderFor: isReadOnly
      ? undefined
      : (unread: unknown) => {
          const titles = titleFields
            .filter((field) => field in description)
            .map((field) => [field, titleIn(unread) ?? UNREADABLE]);
          const { values } = type.make(Object.fromEntries(titles));
          return new Instance(values, { unknown: {}, unreadableFields: new Map(), unread });
        },

    write(record: Instance) {
      const { values, rest } = record;
      if (rest?.unread !== undefined) return rest.unread as JsonMap;
      const stored: Record<string, Json> = {};
      const followed = _isComputingDerivation();
      for (let index = 0; index < fields.length; index++) {
        const { isReadOnly, write } = fields[index]!;
        if (isReadOnly) continue;
        // Reading the accessors makes an observer of the JSON follow every field, lists included.
        if (followed) void record[names[index] as keyof Instance];
        const unreadable = rest?.unreadableFields.get(index);
        const value =
          unreadable && isUnchanged([values[index]], [unreadable.value])
            ? (unreadable.stored as Json)
            : write(values[index]);
        if (value !== undefined) stored[keys[index]!] = value;
      }
      return Object.assign(stored, rest?.unknown);
    },

    make(values?: object) {
      const made = new Instance(fields.map((field) => field.initialValue?.() ?? field.read(undefined, {})));
      // Its first values are no changes, which “Undo” would take back.
      followAssignments(() => Object.assign(made, values), []);
      return made;
    },

    copy: (record: Instance) =>
      new Instance(
        record.values.map((value, index) => fields[index]!.copy?.(value) ?? value),
        record.rest,
      ),

    reconcile(record: Instance, next: Instance) {
      // Most records of a large document are unchanged.
      if (isUnchanged([record], [next])) return record;
      for (const each of [record, next]) each.markExposed();
      for (const [index, value] of next.values.entries()) {
        const { reconcile } = fields[index]!;
        record.replace(index, reconcile ? reconcile(record.values[index], value) : value);
      }
      record.rest = next.rest;
      record.written = undefined;
      return record;
    },
  };
  records[name] = type as unknown as RecordType;
  return type as unknown as RecordType<Of>;
}

export const readOnlyRecord = <const Of extends Fields>(name: string, description: Of) =>
  record(name, description, { isReadOnly: true });

/** Whether an entry is the placeholder for one that can't be read. The owner can only delete it. */
export const isUnread = (entry: object): boolean => entry instanceof BaseRecord && entry.rest?.unread !== undefined;

/** A value, or the copy of a record, for `isUnchanged`. */
export const copyOf = (value: unknown) => (value instanceof BaseRecord ? value.copied() : value);

/** Whether records and lists hold the same values. Observers that call this don't follow the values. */
export function isUnchanged(now: readonly unknown[], before: readonly unknown[]): boolean {
  if (now.length !== before.length) return false;
  for (let index = 0; index < now.length; index++) {
    const [value, earlier] = [now[index], before[index]];
    if (value === earlier) continue;
    const isSame =
      value instanceof BaseRecord && earlier instanceof BaseRecord
        ? isSameRest(value.rest, earlier.rest) && isUnchanged(value.values, earlier.values)
        : Array.isArray(value) && Array.isArray(earlier) && isUnchanged(value, earlier);
    if (!isSame) return false;
  }
  return true;
}

/**
 * Makes a record type that caches each record's JSON until the record changes. For 1,000 blocks it takes a few
 * milliseconds to look for changes, and sixty to write them all.
 */
export function withJsonCache<const Of extends Fields>(type: RecordType<Of>) {
  const write = (record: RecordOf<RecordType<Of>>): Json => {
    // An observer of the JSON has to follow every field, which the cache would skip.
    if (_isComputingDerivation()) return type.write(record);
    return (record as unknown as BaseRecord).writeOnce(type.write as unknown as (record: BaseRecord) => JsonMap);
  };
  return { ...type, write };
}
