import { isObservableArray, observable } from 'mobx';
import { type Color, colorFromText, colorToHexString } from './color';
import { findEdited } from './documents/sameEntry';
import { isStoredMap, type Json, Real, real, type StoredMap } from './json';

/**
 * How one key of the stored JSON is read and written. A field that doesn't keep the value itself, but for example the
 * stored name of a choice, converts it with `show` and `keep`.
 */
export interface Field<Value, Kept = Value> {
  /**
   * `stored` is undefined if the key is missing. Throws if the value can't be read; the record then uses the default.
   */
  read(stored: unknown, siblings?: StoredMap): Kept;
  /** If this field can't be read, the whole record counts as unreadable. */
  isVital?: boolean;
  /** The value in a new record, if that isn't the value of a missing key. */
  initialValue?(): Kept;
  /** Returns undefined to leave the key out. */
  write(kept: Kept): Json | undefined;
  /** The site sends the value only to be shown. Saves leave it out. */
  isReadOnly?: boolean;
  /**
   * Makes a placeholder for a list entry that can't be read. Saves write the entry back as it came; without this
   * function they drop it.
   */
  placeholderFor?(stored: unknown): Kept;
  show?(kept: Kept): Value;
  keep?(value: Value, before?: Kept): Kept;
  /** Makes a list observable when it is first read. */
  watch?(kept: Kept): Kept;
  copy?(kept: Kept): Kept;
  /** Changes the kept value into `next`, reusing its objects where possible, and returns the result. */
  reconcile?(kept: Kept, next: Kept): Kept;
  /** The stored key, if that isn't the field's name. */
  key?: string;
}

const kindOf = (stored: unknown) => {
  if (stored === null || stored === undefined) return 'nothing';
  if (Array.isArray(stored)) return 'a list';
  return { string: 'a text', number: 'a number', boolean: 'true or false' }[typeof stored as string] ?? 'an object';
};
/** An error in words that an owner can pass on in a report. */
const expected = (what: string, stored: unknown) => new Error(`expected ${what}, found ${kindOf(stored)}`);

const isMissing = (stored: unknown) => stored === undefined || stored === null;

/** PHP writes an empty object as an empty list. */
export function storedMap(stored: unknown): StoredMap {
  if (isMissing(stored) || (Array.isArray(stored) && stored.length === 0)) return {};
  if (!isStoredMap(stored)) throw expected('an object', stored);
  return stored;
}

/** PHP writes a list from which entries were removed as an object: `{ "0": …, "2": … }`. */
export function storedList(stored: unknown): readonly unknown[] {
  if (Array.isArray(stored)) return stored;
  if (!isStoredMap(stored) || !Object.keys(stored).every((key) => /^\d+$/.test(key))) throw expected('a list', stored);
  return Object.values(stored);
}

/** For a value that was never saved, sites answer with an empty text or false. */
export const isBlankValue = (stored: unknown) => isMissing(stored) || stored === '' || stored === false;

export const boolean = (missing: boolean): Field<boolean> => ({
  read(stored) {
    if (isMissing(stored)) return missing;
    if (typeof stored !== 'boolean') throw expected('true or false', stored);
    return stored;
  },
  write: (value) => value,
});

/** A switch that is off unless the stored value is exactly `true`. */
export const onlyIfTrue: Field<boolean> = { read: (stored) => stored === true, write: (value) => value };

/**
 * A switch that is on unless the stored value is exactly `false`. A missing key and the text "false" both leave it on.
 */
export const onUnlessFalse: Field<boolean> = { read: (stored) => stored !== false, write: (value) => value };

/** A switch that is read as on, whatever is stored. */
export const alwaysOn: Field<boolean> = { read: () => true, write: (value) => value };

/** A text. A stored number is read as a text, too. */
export const text = (missing: string | (() => string) = ''): Field<string> => ({
  read(stored) {
    if (typeof stored === 'string') return stored;
    if (isMissing(stored)) return typeof missing === 'string' ? missing : missing();
    if (stored instanceof Real) return stored.text;
    if (typeof stored !== 'number') throw expected('a text', stored);
    return String(stored);
  },
  write: (value) => value,
  // Sites trim texts. Without this, the space after a word would go while the owner types the next one.
  reconcile: (kept, next) => (kept.trim() === next.trim() ? kept : next),
});

/** Any JSON, kept as it came. */
export const anything: Field<unknown> = { read: (stored) => stored ?? null, write: (value) => value as Json };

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

/** A number, also if it is stored as a text. Whole numbers are written with ".0". */
export const number = (missing: number): Field<number> => ({
  read: (stored) => (isMissing(stored) ? missing : numberFrom(stored)),
  write: real,
});

/**
 * A whole number, also if it is stored as a text. Fractions are rounded when written, because reading them would fail.
 */
export const integer = (missing: number): Field<number> => ({
  read: (stored) => (isMissing(stored) ? missing : wholeNumberFrom(stored)),
  write: Math.round,
});

/** A whole number for ids and counts: 0 if the key is missing. */
export const wholeNumber = integer(0);

export const color = (missing: Color): Field<Color> => ({
  read(stored) {
    if (isMissing(stored)) return missing;
    const value = colorFromText(String(stored));
    if (value === undefined) throw new Error(`"${String(stored).slice(0, 40)}" is no colour`);
    return value;
  },
  write: colorToHexString,
});

/** A field that keeps the stored name of a choice as it came. */
type NameField<Value> = Field<Value, string | null>;

/**
 * A choice that is stored by name, such as "Brightness.dark". Only the part after the last dot counts. A name that this
 * editor doesn't know is read as `unknown`, and written back until the owner chooses another value.
 * @param typeWord The word before the dot in new names; null for none.
 * @param names The stored names with their values. If two names have the same value, saves write the first one.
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

/**
 * A choice whose values are stored under their own names. An unknown or missing name is read as `unknown`, or as the
 * first member.
 */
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

/** Reads an empty text and `false` like a missing value. */
export const orBlank = <Value, Kept>(field: Field<Value, Kept>): Field<Value, Kept> => ({
  ...field,
  read: (stored, siblings) => field.read(isBlankValue(stored) ? undefined : stored, siblings),
});

/** Lets a field be null, which is stored as null. A missing key still gives the field's default. */
export function nullable<Value, Kept>(field: Field<Value, Kept>): Field<Value | null, Kept | null> {
  const { show, keep, watch, copy, reconcile } = field;
  return {
    ...field,
    write: (kept) => (kept === null ? null : field.write(kept)),
    show: show && ((kept) => (kept === null ? null : show(kept))),
    keep: keep && ((value, before) => (value === null ? null : keep(value, before ?? undefined))),
    watch: watch && ((kept) => (kept === null ? null : watch(kept))),
    copy: copy && ((kept) => (kept === null ? null : copy(kept))),
    reconcile: reconcile && ((kept, next) => (kept === null || next === null ? next : reconcile(kept, next))),
  };
}

/** Lets a field be null, also where the key is missing. */
export const optional = <Value, Kept>(field: Field<Value, Kept>): Field<Value | null, Kept | null> => ({
  ...nullable(field),
  read: (stored, siblings) => (isMissing(stored) ? null : field.read(stored, siblings)),
});

/**
 * Makes the whole record unreadable if this field is. A page with unreadable blocks, for example, mustn't be taken for
 * an empty one.
 */
export const vital = <Value, Kept>(field: Field<Value, Kept>): Field<Value, Kept> => ({ ...field, isVital: true });

/** Makes a stored record without this key unreadable. New records get the default. */
export const required = <Value>(field: Field<Value>): Field<Value> => ({
  ...vital(field),
  initialValue: () => field.read(undefined),
  read(stored, siblings) {
    if (isMissing(stored)) throw expected('a value', stored);
    return field.read(stored, siblings);
  },
});

/** Leaves the key out of saves while the field has this value. */
export const leftOutWhen = <Value>(value: NoInfer<Value>, field: Field<Value>): Field<Value> => ({
  ...field,
  write: (kept) => (kept === value ? undefined : field.write(kept)),
});

/** A value that the site sends only to be shown. Saves leave it out. */
export const readOnly = <Value, Kept>(field: Field<Value, Kept>): Field<Value, Kept> => ({
  ...field,
  isReadOnly: true,
});

/** A stored key that this editor knows and drops. Unknown keys are written back as they came. */
export const ignored: Field<never> = readOnly({ read: () => undefined as never, write: () => undefined });

/** Reads and writes this key instead of the one with the field's name. */
export const under = <Value, Kept>(key: string, field: Field<Value, Kept>): Field<Value, Kept> => ({ ...field, key });

/** Reads another key if the field's own is missing: an older name, or a value that this one follows by default. */
export const orUnder = <Value, Kept>(key: string, field: Field<Value, Kept>): Field<Value, Kept> => ({
  ...field,
  read: (stored, siblings) => field.read(stored ?? siblings?.[key], siblings),
});

/** Reads one entry of a stored object, such as the text in `{ "rendered": "Hello" }`. */
export const inside = <Value>(key: string, field: Field<Value>): Field<Value> =>
  readOnly({
    ...field,
    read(stored) {
      const map = storedMap(stored);
      return field.read(map[key], map);
    },
  });

/** A list. If the key is missing, `missing` makes a new list, which is empty by default. */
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
        if (item.placeholderFor) items.push(item.placeholderFor(element));
      }
    }
    return items;
  },
  write: (items) => items.map((value) => item.write(value) ?? null),
  watch: (items) => (isObservableArray(items) ? items : observable.array(items, { deep: false })),
  copy: (items) => items.map((value) => item.copy?.(value) ?? value),
  reconcile(items, next) {
    const found = findEdited(next, items, (value) => item.write(value) ?? null);
    const reconciled = next.map((value, index) => {
      const same = items[found[index] ?? -1];
      return same === undefined ? value : (item.reconcile?.(same, value) ?? value);
    });
    const isSame = reconciled.length === items.length && reconciled.every((value, index) => value === items[index]);
    if (!isSame) items.splice(0, items.length, ...reconciled);
    return items;
  },
});
