import { _isComputingDerivation, configure, createAtom, type IAtom } from 'mobx';
import type { Color } from './color';
import { type Field, type StoredMap, StoredValueError, storedMap } from './fields';
import { type Json, type JsonMap, JsonOnDemand } from './json';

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

/** What every record is inside. An atom is made when an observer first reads its field: until then it costs nothing. */
abstract class Observed {
  private atoms?: IAtom[];
  /** As it was written last, with a copy from then where it may have changed since. */
  written?: { copy?: Observed; stored: Json };
  private isReached = false;

  constructor(
    readonly values: unknown[],
    /** All that came, and how it was read, where more belongs to it than the description knows. */
    public whole?: { stored: StoredMap; values: readonly unknown[] },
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
      this.replace(index, keep ? keep(value, this.values[index]) : value);
    },
  };
}

/**
 * Describes one kind of record: its fields in the order of the stored keys, each with its type, its default, and how it
 * is read and written.
 * @param isForeign Tells a record that only a newer app understands. What can't be read of it counts as missing, and what
 * isn't changed here is written back as it came.
 */
export function record<const Of extends Fields>(
  name: string,
  description: Of,
  isForeign: (stored: StoredMap) => boolean = () => false,
): RecordType<Of> {
  const names = Object.keys(description);
  const fields = Object.values(description) as unknown as Field<unknown>[];
  const keys = fields.map((field, index) => field.key ?? names[index]!);

  class Instance extends Observed {
    copied() {
      return type.copy(this);
    }
  }
  fields.forEach((field, index) => {
    Object.defineProperty(Instance.prototype, names[index]!, accessor(index, `${name}.${names[index]}`, field));
  });

  function readForeign(map: StoredMap) {
    const whole = { ...map };
    const values = fields.map((field, index) => {
      const key = keys[index]!;
      try {
        const value = field.read(map[key], map);
        // What the site sends along comes again with the next answer.
        if (field.write(value) === undefined) delete whole[key];
        return value;
      } catch {
        return field.read(undefined, {});
      }
    });
    return new Instance(values, { stored: whole, values: type.copy(new Instance(values)).values });
  }

  const type = {
    name,
    fields: description,

    read(stored: unknown) {
      const values: unknown[] = [];
      let key = '';
      try {
        const map = storedMap(stored);
        if (isForeign(map)) return readForeign(map);
        for (let index = 0; index < fields.length; index++) {
          key = keys[index]!;
          values.push(fields[index]!.read(map[key], map));
        }
      } catch (error) {
        throw error instanceof StoredValueError ? error.within(key && `.${key}`, name) : error;
      }
      return new Instance(values);
    },

    write(record: Instance) {
      const { whole } = record;
      const stored = { ...whole?.stored } as Record<string, Json>;
      const followed = _isComputingDerivation();
      for (let index = 0; index < fields.length; index++) {
        // Whoever follows what would be saved follows every field, lists included.
        if (followed) void record[names[index] as keyof Instance];
        if (whole && isUnchanged([record.values[index]], [whole.values[index]])) continue;
        const value = fields[index]!.write(record.values[index]);
        if (value !== undefined) stored[keys[index]!] = value;
      }
      return stored;
    },

    make: (values?: object) =>
      Object.assign(new Instance(fields.map((field) => field.fresh?.() ?? field.read(undefined, {}))), values),

    copy: (record: Instance) =>
      new Instance(
        record.values.map((value, index) => fields[index]!.copy?.(value) ?? value),
        record.whole,
      ),

    renew(record: Instance, next: Instance) {
      // Most of a large document comes back as it was.
      if (isUnchanged([record], [next])) return record;
      for (const each of [record, next]) each.reach();
      for (const [index, value] of next.values.entries()) {
        const { renew } = fields[index]!;
        record.replace(index, renew ? renew(record.values[index], value) : value);
      }
      record.whole = next.whole;
      record.written = undefined;
      return record;
    },
  };
  records[name] = type as unknown as RecordType;
  return type as unknown as RecordType<Of>;
}

function isUnchanged(now: readonly unknown[], before: readonly unknown[]): boolean {
  if (now.length !== before.length) return false;
  for (let index = 0; index < now.length; index++) {
    const [value, earlier] = [now[index], before[index]];
    if (value === earlier) continue;
    const isSame =
      value instanceof Observed && earlier instanceof Observed
        ? value.whole === earlier.whole && isUnchanged(value.values, earlier.values)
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
