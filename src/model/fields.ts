import { isObservableArray, observable } from 'mobx';
import { type Color, colorFromText, colorToHexString } from './color';
import { type Json, jsonText, Real, real } from './json';

/** A JSON object as a site sends it. */
export type StoredMap = Readonly<Record<string, unknown>>;

/**
 * One habit of the stored JSON: how a value is read and written. Most fields keep the value itself; those that keep
 * something else, as the received name of a choice, turn it into the value with `show` and back with `keep`.
 */
export interface Field<Value, Kept = Value> {
  /**
   * `stored` is undefined where the key is missing. Throws where it can't be read, and the record around it has the
   * default in its place.
   */
  read(stored: unknown, siblings?: StoredMap): Kept;
  /** A record in which this can't be read can't be read itself. */
  isVital?: boolean;
  /** What a new record holds, where that isn't what a missing key gives. */
  fresh?(): Kept;
  /** Undefined leaves the key out. */
  write(kept: Kept): Json | undefined;
  /** The site sends it along to be shown, and never gets it back. */
  isReadOnly?: boolean;
  /** Has the place of a list's entry that can't be read, and is written as that came. Without this it is left out. */
  standIn?(stored: unknown): Kept;
  show?(kept: Kept): Value;
  keep?(value: Value, before?: Kept): Kept;
  /** Makes a list observable; called when it is first looked at. */
  watch?(kept: Kept): Kept;
  copy?(kept: Kept): Kept;
  /** Takes `next` over into what is held, as far as it can, and gives what is held from now on. */
  renew?(kept: Kept, next: Kept): Kept;
  /** The stored key, where it isn't the field's name. */
  key?: string;
}

const kindOf = (stored: unknown) => {
  if (stored === null || stored === undefined) return 'nothing';
  if (Array.isArray(stored)) return 'a list';
  return { string: 'a text', number: 'a number', boolean: 'true or false' }[typeof stored as string] ?? 'an object';
};
/** In words that a user's report can pass on. */
const expected = (what: string, stored: unknown) => new Error(`expected ${what}, found ${kindOf(stored)}`);

const isMissing = (stored: unknown) => stored === undefined || stored === null;

export const isStoredMap = (stored: unknown): stored is StoredMap =>
  typeof stored === 'object' && stored !== null && !Array.isArray(stored) && !(stored instanceof Real);

/** Nothing counts as an empty object, and so does an empty list: PHP writes both alike. */
export function storedMap(stored: unknown): StoredMap {
  if (isMissing(stored) || (Array.isArray(stored) && stored.length === 0)) return {};
  if (!isStoredMap(stored)) throw expected('an object', stored);
  return stored;
}

/** PHP writes a list from which it has taken something as an object: `{ "0": …, "2": … }`. */
export function storedList(stored: unknown): readonly unknown[] {
  if (Array.isArray(stored)) return stored;
  if (!isStoredMap(stored) || !Object.keys(stored).every((key) => /^\d+$/.test(key))) throw expected('a list', stored);
  return Object.values(stored);
}

/** Sites answer with the empty text or false for what was never saved. */
export const isBlankValue = (stored: unknown) => isMissing(stored) || stored === '' || stored === false;

/* Truth values */

export const truth = (missing: boolean): Field<boolean> => ({
  read(stored) {
    if (isMissing(stored)) return missing;
    if (typeof stored !== 'boolean') throw expected('true or false', stored);
    return stored;
  },
  write: (value) => value,
});

/** Off unless the stored value is exactly `true`. */
export const onlyIfTrue: Field<boolean> = { read: (stored) => stored === true, write: (value) => value };

/** On unless the stored value is exactly `false`: a missing key and the text "false" both leave it on. */
export const onUnlessFalse: Field<boolean> = { read: (stored) => stored !== false, write: (value) => value };

/** On, whatever is stored. */
export const alwaysOn: Field<boolean> = { read: () => true, write: (value) => value };

/* Texts */

/** Takes numbers too, as their text. */
export const text = (missing: string | (() => string) = ''): Field<string> => ({
  read(stored) {
    if (typeof stored === 'string') return stored;
    if (isMissing(stored)) return typeof missing === 'string' ? missing : missing();
    if (typeof stored !== 'number') throw expected('a text', stored);
    return String(stored);
  },
  write: (value) => value,
});

/** Any JSON, kept as it came. */
export const anything: Field<unknown> = { read: (stored) => stored ?? null, write: (value) => value as Json };

/* Numbers */

const decimal = /^\s*[+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?\s*$/i;

function numberFrom(stored: unknown): number {
  if (typeof stored === 'number') return stored;
  if (stored instanceof Real) return stored.valueOf();
  if (typeof stored !== 'string') throw expected('a number', stored);
  if (!decimal.test(stored)) throw new Error(`"${stored.slice(0, 40)}" is no number`);
  return Number(stored);
}

function wholeNumberFrom(stored: unknown): number {
  const value = numberFrom(stored);
  if (!Number.isInteger(value)) throw new Error(`${value} is no whole number`);
  return value;
}

/** Numbers and texts that hold one. Written with ".0" when whole. */
export const number = (missing: number): Field<number> => ({
  read: (stored) => (isMissing(stored) ? missing : numberFrom(stored)),
  write: real,
});

/** Whole numbers and texts that hold one. A fraction would make the next reading fail, so it is never written. */
export const integer = (missing: number): Field<number> => ({
  read: (stored) => (isMissing(stored) ? missing : wholeNumberFrom(stored)),
  write: Math.round,
});

/** Ids and counts. */
export const wholeNumber = integer(0);

/* Colours */

export const color = (missing: Color): Field<Color> => ({
  read(stored) {
    if (isMissing(stored)) return missing;
    const value = colorFromText(String(stored));
    if (value === undefined) throw new Error(`"${String(stored).slice(0, 40)}" is no colour`);
    return value;
  },
  write: colorToHexString,
});

/* Names of choices */

/** Keeps the name as it was received. */
type NameField<Value> = Field<Value, string | null>;

/**
 * A choice that is stored by name. The record keeps the name as it was received, so a name that only a newer app knows
 * shows as `unknown` and is written back until the owner chooses a value. What counts is what follows the last dot; the
 * type word before it stays as it was.
 * @param typeWord The word for names that came without one.
 * @param names The stored names and what they mean. Of two names for one value the first is written.
 */
export function named<Value extends string | number, Unknown extends Value | null>(
  typeWord: string | null,
  names: Readonly<Record<string, Value>>,
  unknown: Unknown,
): NameField<Value | Unknown> {
  const values = new Map(Object.entries(names));
  const nameOf = new Map([...values].reverse().map(([name, value]) => [value, name]));
  const newWord = typeWord === null ? '' : `${typeWord}.`;
  const wordOf = (name: string) => name.slice(0, name.lastIndexOf('.') + 1);
  const memberFor = (name: string) => values.get(name.slice(name.lastIndexOf('.') + 1));
  const keep = (value: Value | Unknown, before?: string | null) =>
    value === null ? null : (wordOf(before ?? '') || newWord) + nameOf.get(value as Value);
  return {
    read(stored) {
      if (isBlankValue(stored)) return keep(unknown);
      if (typeof stored !== 'string') throw expected('a text', stored);
      return stored;
    },
    write(name) {
      const value = name === null ? undefined : memberFor(name);
      return value === undefined ? name : keep(value, name);
    },
    show: (name) => (name === null ? undefined : memberFor(name)) ?? unknown,
    keep,
  };
}

/** A choice whose stored names are its members. Anything unknown, and nothing, is the first unless said otherwise. */
export function memberOf<const Member extends string>(
  typeWord: string | null,
  members: readonly Member[],
  unknown?: Member,
): NameField<Member>;
export function memberOf<const Member extends string>(
  typeWord: string | null,
  members: readonly Member[],
  unknown: null,
): NameField<Member | null>;
export function memberOf(typeWord: string | null, members: readonly string[], unknown = members[0] ?? null) {
  return named(typeWord, Object.fromEntries(members.map((member) => [member, member])), unknown);
}

/* What may be missing, and what isn't stored */

/** Counts the empty text and `false` as missing too. */
export const orBlank = <Value, Kept>(field: Field<Value, Kept>): Field<Value, Kept> => ({
  ...field,
  read: (stored, siblings) => field.read(isBlankValue(stored) ? undefined : stored, siblings),
});

/** Can be emptied: null is stored as null. A missing key still gives the field's default. */
export function nullable<Value, Kept>(field: Field<Value, Kept>): Field<Value | null, Kept | null> {
  const { show, keep, watch, copy, renew } = field;
  return {
    ...field,
    write: (kept) => (kept === null ? null : field.write(kept)),
    show: show && ((kept) => (kept === null ? null : show(kept))),
    keep: keep && ((value, before) => (value === null ? null : keep(value, before ?? undefined))),
    watch: watch && ((kept) => (kept === null ? null : watch(kept))),
    copy: copy && ((kept) => (kept === null ? null : copy(kept))),
    renew: renew && ((kept, next) => (kept === null || next === null ? next : renew(kept, next))),
  };
}

/** Nothing where the key is missing. */
export const optional = <Value, Kept>(field: Field<Value, Kept>): Field<Value | null, Kept | null> => ({
  ...nullable(field),
  read: (stored, siblings) => (isMissing(stored) ? null : field.read(stored, siblings)),
});

/** Makes up the record: with the default in place of what can't be read, it would be another one. */
export const vital = <Value, Kept>(field: Field<Value, Kept>): Field<Value, Kept> => ({ ...field, isVital: true });

/** A stored record without the key is none. */
export const required = <Value>(field: Field<Value>): Field<Value> => ({
  ...vital(field),
  fresh: () => field.read(undefined),
  read(stored, siblings) {
    if (isMissing(stored)) throw expected('a value', stored);
    return field.read(stored, siblings);
  },
});

/** Leaves the key out while the value is `value`. */
export const leftOutWhen = <Value>(value: NoInfer<Value>, field: Field<Value>): Field<Value> => ({
  ...field,
  write: (kept) => (kept === value ? undefined : field.write(kept)),
});

/** Comes from the site and is never sent back. */
export const readOnly = <Value, Kept>(field: Field<Value, Kept>): Field<Value, Kept> => ({
  ...field,
  isReadOnly: true,
});

/** Neither shown nor sent back: other fields have its place. */
export const ignored: Field<never> = readOnly({ read: () => undefined as never, write: () => undefined });

/** Stored under another key than the field's name. */
export const under = <Value, Kept>(key: string, field: Field<Value, Kept>): Field<Value, Kept> => ({ ...field, key });

/** Where its own key is missing, another one is read: an older name, or a value that this one follows. */
export const orUnder = <Value, Kept>(key: string, field: Field<Value, Kept>): Field<Value, Kept> => ({
  ...field,
  read: (stored, siblings) => field.read(stored ?? siblings?.[key], siblings),
});

/** Only one entry of a stored object counts: the text of `{ "rendered": "Hello" }`. */
export const inside = <Value>(key: string, field: Field<Value>): Field<Value> =>
  readOnly({
    ...field,
    read(stored) {
      const map = storedMap(stored);
      return field.read(map[key], map);
    },
  });

/* Lists */

/** A missing list is empty, or made anew from what is given. */
export const list = <Value>(item: Field<Value>, missing: () => Value[] = () => []): Field<Value[]> => ({
  isReadOnly: item.isReadOnly,
  read(stored) {
    if (isMissing(stored)) return missing();
    const items: Value[] = [];
    for (const element of storedList(stored)) {
      if (isMissing(element)) continue;
      try {
        items.push(item.read(element));
      } catch {
        if (item.standIn) items.push(item.standIn(element));
      }
    }
    return items;
  },
  write: (items) => items.map((value) => item.write(value) ?? null),
  watch: (items) => (isObservableArray(items) ? items : observable.array(items, { deep: false })),
  copy: (items) => items.map((value) => item.copy?.(value) ?? value),
  renew(items, next) {
    const renewed = item.renew && items.length > 0 ? renewedEntries({ ...item, renew: item.renew }, items, next) : next;
    const isSame = renewed.length === items.length && renewed.every((value, index) => value === items[index]);
    if (!isSame) items.splice(0, items.length, ...renewed);
    return items;
  },
});

/** An entry is known by its id or by all that it says. Those that say something new go on with what is left. */
function renewedEntries<Value>(
  { write, renew }: Field<Value> & Pick<Required<Field<Value>>, 'renew'>,
  items: Value[],
  next: Value[],
): Value[] {
  const nameOf = (value: Value) => Object(value).id || jsonText(write(value) ?? null);
  const known = new Map(items.map((value) => [nameOf(value), value]));
  const found = next.map((value) => {
    const name = nameOf(value);
    const same = known.get(name);
    known.delete(name);
    return same;
  });
  // One with an id is gone.
  const left = [...known.values()].filter((value) => !Object(value).id);
  return next.map((value, index) => {
    const same = found[index] ?? left.shift();
    return same === undefined ? value : renew(same, value);
  });
}
