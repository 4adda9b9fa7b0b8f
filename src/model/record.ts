import { _isComputingDerivation, configure, createAtom, type IAtom } from 'mobx';
import type { Color } from './color';
import { type Field, type StoredMap, storedMap } from './fields';
import { type Json, type JsonMap, JsonOnDemand, jsonText } from './json';

// Records are edited where the owner edits them; an action is only needed where several changes belong together.
configure({ enforceActions: 'never' });

/** Marks what a record type has made. A plain object with the same fields wouldn't be observed, so it doesn't compile. */
declare class Made {
  private readonly byItsType: true;
}

type Fields = Readonly<Record<string, Field<unknown>>>;
type ValueOf<Of> = Of extends Field<infer Value, infer _Kept> ? Value : never;
type ValuesOf<Of extends Fields> = {
  -readonly [Key in keyof Of as [ValueOf<Of[Key]>] extends [never] ? never : Key]: ValueOf<Of[Key]>;
};

/** Reads, writes and makes the records of one kind. It is a field itself, for the records that hold such a record. */
export interface RecordType<Of extends Fields = Fields> extends Field<Made & ValuesOf<Of>> {
  readonly name: string;
  readonly fields: Of;
  /** Nothing and null are read as an empty map, which gives every default. */
  read(stored?: unknown): Made & ValuesOf<Of>;
  write(record: Made & ValuesOf<Of>): { [key: string]: Json };
  /** A new record: every default, but for the given values. */
  make(values?: Partial<ValuesOf<Of>>): Made & ValuesOf<Of>;
  copy(record: Made & ValuesOf<Of>): Made & ValuesOf<Of>;
  renew(record: Made & ValuesOf<Of>, next: Made & ValuesOf<Of>): Made & ValuesOf<Of>;
}

export type RecordOf<Type extends { make(): unknown }> = ReturnType<Type['make']>;

type IsColor<Value> = keyof Color extends keyof Value ? true : false;
type Same<One, Other> = [One, Other, IsColor<One>] extends [Other, One, IsColor<Other>] ? true : false;

/** The fields that hold one kind of value, for the rows of an editor: `FieldsOf<Block, number>` knows no colour. */
export type FieldsOf<Edited, Value> = {
  [Key in keyof Edited]-?: Same<NonNullable<Edited[Key]>, Value> extends true ? Key : never;
}[keyof Edited];

/** Every kind of record, by name. */
export const records: Record<string, RecordType> = {};

/** What came with a record beside the values that its fields could read. It is written back as it came. */
interface Rest {
  /** Settings of a newer app or of a plug-in. */
  unknown: StoredMap;
  /** By index: what came for a field. Counts as long as the field still has the value that it was given in its place. */
  odd: Map<number, { stored: unknown; value: unknown }>;
  /** The whole of an entry that can't be read. */
  unread?: unknown;
}

const restText = ({ unknown, odd, unread }: Rest) =>
  jsonText([unknown, [...odd].map(([index, { stored }]) => [index, stored ?? null]), unread ?? null] as Json);

const isSameRest = (one?: Rest, other?: Rest) =>
  one === other || (one !== undefined && other !== undefined && restText(one) === restText(other));

/** What every record is inside. An atom is made when an observer first reads its field: until then it costs nothing. */
abstract class Observed {
  private atoms?: IAtom[];
  /** As it was written last, with a copy from then where it may have changed since. */
  written?: { copy?: Observed; stored: Json };
  private isReached = false;

  constructor(
    readonly values: unknown[],
    public rest?: Rest,
  ) {}

  abstract copied(): Observed;

  /** Somebody gets hold of what is inside, and may change it at any time from now on. */
  reach() {
    if (!this.isReached && this.written) this.written.copy = this.copied();
    this.isReached = true;
  }

  /** Gives what was written last, as long as nothing has changed. */
  writeOnce(write: (record: Observed) => JsonMap): Json {
    const { written } = this;
    if (written && (!written.copy || isUnchanged(this.values, written.copy.values))) return written.stored;
    const next: Observed['written'] = { stored: new JsonOnDemand(() => write(next!.copy ?? this)) };
    if (this.isReached) next!.copy = this.copied();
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
    this.reach();
    this.values[index] = kept;
    this.atoms?.[index]?.reportChanged();
  }
}

function accessor(index: number, name: string, field: Field<unknown>): PropertyDescriptor & ThisType<Observed> {
  const { show, keep, watch } = field;
  return {
    get() {
      if (_isComputingDerivation()) this.follow(index, name);
      if (watch) this.values[index] = watch(this.values[index]);
      const kept = this.values[index];
      if (typeof kept === 'object') this.reach();
      return show ? show(kept) : kept;
    },
    set(value) {
      // All entries of a list may be given a new look at once.
      if (!isUnread(this)) this.replace(index, keep ? keep(value, this.values[index]) : value);
    },
  };
}

/** Where records say what they are called. */
const titleFields = ['title', 'name', 'label'];

export const UNREADABLE = 'This entry can’t be read';

const titleIn = (unread: unknown) =>
  titleFields.map((field) => Object(unread)[field]).find((title) => title && typeof title === 'string') ?? UNREADABLE;

interface Habits {
  /** The site sends such records along to be shown, and never gets them back. */
  isReadOnly?: boolean;
  /** Tells a record that only a newer app understands: no defaults are added to it. */
  isForeign?: (stored: StoredMap) => boolean;
}

/**
 * Describes one kind of record: its fields in the order of the stored keys, each with its type, its default, and how it
 * is read and written. What a real site holds is often odd somewhere, which is no reason to keep the owner from the rest:
 * a value that can't be read counts as missing. What isn't understood or changed here is written back as it came.
 */
export function record<const Of extends Fields>(
  name: string,
  description: Of,
  { isReadOnly, isForeign = () => false }: Habits = {},
): RecordType<Of> {
  const names = Object.keys(description);
  const fields = Object.values(description) as unknown as Field<unknown>[];
  const keys = fields.map((field, index) => field.key ?? names[index]!);
  const known = new Set(keys);

  class Instance extends Observed {
    copied() {
      return type.copy(this);
    }
  }
  fields.forEach((field, index) => {
    Object.defineProperty(Instance.prototype, names[index]!, accessor(index, `${name}.${names[index]}`, field));
  });

  function restOf(map: StoredMap, values: readonly unknown[], odd: Iterable<number>): Rest | undefined {
    const unknown = Object.entries(map).filter(([key, stored]) => !known.has(key) && stored !== undefined);
    const rest: Rest = { unknown: Object.fromEntries(unknown), odd: new Map() };
    for (const index of odd) {
      const value = values[index];
      rest.odd.set(index, { stored: map[keys[index]!], value: fields[index]!.copy?.(value) ?? value });
    }
    return unknown.length + rest.odd.size > 0 ? rest : undefined;
  }

  const type = {
    name,
    fields: description,
    isReadOnly,

    read(stored: unknown) {
      const map = storedMap(stored);
      const values: unknown[] = new Array(fields.length);
      const odd: number[] = [];
      let unknown = 0;
      for (let index = 0; index < fields.length; index++) {
        // Once for all fields, since a design has a hundred thousand.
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
          odd.push(index);
        }
      }
      if (isReadOnly) return new Instance(values);
      for (const _ in map) unknown++;
      if (isForeign(map)) return new Instance(values, restOf(map, values, fields.keys()));
      return new Instance(values, unknown + odd.length > 0 ? restOf(map, values, odd) : undefined);
    },

    standIn: isReadOnly
      ? undefined
      : (unread: unknown) => {
          const titles = titleFields.filter((field) => field in description).map((field) => [field, titleIn(unread)]);
          const { values } = type.make(Object.fromEntries(titles));
          return new Instance(values, { unknown: {}, odd: new Map(), unread });
        },

    write(record: Instance) {
      const { values, rest } = record;
      if (rest?.unread !== undefined) return rest.unread as JsonMap;
      const stored: Record<string, Json> = {};
      const followed = _isComputingDerivation();
      for (let index = 0; index < fields.length; index++) {
        const { isReadOnly, write } = fields[index]!;
        if (isReadOnly) continue;
        // Whoever follows what would be saved follows every field, lists included.
        if (followed) void record[names[index] as keyof Instance];
        const odd = rest?.odd.get(index);
        const value = odd && isUnchanged([values[index]], [odd.value]) ? (odd.stored as Json) : write(values[index]);
        if (value !== undefined) stored[keys[index]!] = value;
      }
      return Object.assign(stored, rest?.unknown);
    },

    make: (values?: object) =>
      Object.assign(new Instance(fields.map((field) => field.fresh?.() ?? field.read(undefined, {}))), values),

    copy: (record: Instance) =>
      new Instance(
        record.values.map((value, index) => fields[index]!.copy?.(value) ?? value),
        record.rest,
      ),

    renew(record: Instance, next: Instance) {
      // Most of a large document comes back as it was.
      if (isUnchanged([record], [next])) return record;
      for (const each of [record, next]) each.reach();
      for (const [index, value] of next.values.entries()) {
        const { renew } = fields[index]!;
        record.replace(index, renew ? renew(record.values[index], value) : value);
      }
      record.rest = next.rest;
      record.written = undefined;
      return record;
    },
  };
  records[name] = type as unknown as RecordType;
  return type as unknown as RecordType<Of>;
}

/** Describes what the site sends along to be shown. */
export const readOnlyRecord = <const Of extends Fields>(name: string, description: Of) =>
  record(name, description, { isReadOnly: true });

/** Whether this stands for an entry that can't be read. It can only be deleted. */
export const isUnread = (entry: object): boolean => entry instanceof Observed && entry.rest?.unread !== undefined;

function isUnchanged(now: readonly unknown[], before: readonly unknown[]): boolean {
  if (now.length !== before.length) return false;
  for (let index = 0; index < now.length; index++) {
    const [value, earlier] = [now[index], before[index]];
    if (value === earlier) continue;
    const isSame =
      value instanceof Observed && earlier instanceof Observed
        ? isSameRest(value.rest, earlier.rest) && isUnchanged(value.values, earlier.values)
        : Array.isArray(value) && Array.isArray(earlier) && isUnchanged(value, earlier);
    if (!isSame) return false;
  }
  return true;
}

/**
 * For records of which a document holds hundreds: each is written anew only after something in it was changed. To look
 * through 1,000 blocks takes a few milliseconds then, to write them takes sixty.
 */
export function rememberingText<const Of extends Fields>(type: RecordType<Of>) {
  const write = (record: RecordOf<RecordType<Of>>): Json => {
    // Whoever follows what would be saved follows every field.
    if (_isComputingDerivation()) return type.write(record);
    return (record as unknown as Observed).writeOnce(type.write as unknown as (record: Observed) => JsonMap);
  };
  return { ...type, write };
}
