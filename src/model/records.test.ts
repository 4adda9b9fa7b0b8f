import { expect, test, vi } from 'vitest';
import { type Json, jsonText } from './json';
import { type RecordType, records } from './record';

import.meta.glob(['./**/*.ts', '!./**/*.{test,bench}.ts'], { eager: true });

/** Stored values of every type, so that at least one differs from a key's default. */
const samples: Json[] = [
  'changed',
  '7.5',
  '2025-01-31',
  0xff123456,
  true,
  false,
  {},
  [],
  ['changed'],
  [{}],
  [{ name: 'a', icon: 'b', activeIcon: 'c', link: 'd' }],
  [{ id: 'a', title: 'b', href: 'c' }],
];

type Stored = { [key: string]: Json };
const saved = (type: RecordType, record: ReturnType<RecordType['make']>): Stored =>
  JSON.parse(jsonText(type.write(record)));

function* otherValues(value?: Json): Generator<Json> {
  yield* samples;
  if (value === null || typeof value !== 'object' || Array.isArray(value)) return;
  for (const [key, inner] of Object.entries(value)) {
    for (const other of otherValues(inner)) yield { ...value, [key]: other };
  }
}

/** What is saved after another value was read under the key; undefined if no other value makes a difference. */
function changedBy(type: RecordType, fresh: Stored, key: string): Json | undefined {
  const [, field] = Object.entries(type.fields).find(([name, { key: own = name }]) => own === key)!;
  for (const other of otherValues(fresh[key])) {
    try {
      field.read(other);
      const written = saved(type, type.read({ ...fresh, [key]: other }))[key];
      if (JSON.stringify(written) !== JSON.stringify(fresh[key])) return written;
    } catch {
      // The field refuses this type of value. The next sample may fit.
    }
  }
  return undefined;
}

/** Keys that this editor writes for the shop's app and never reads. */
const unread = [
  'TextStyleSettings.textBaseline',
  'LegacyAppBarTheme.systemOverlayStyle',
  'DesignTheme.useFlexTheme',
  'LightTheme.keyColors.useKeyColors',
  'DarkTheme.keyColors.useKeyColors',
];

test.each(Object.values(records))('$name reads back every key that it writes', (type) => {
  const fresh = saved(type, type.make());
  expect(saved(type, type.read(fresh))).toEqual(fresh);

  const changes = Object.keys(fresh).map((key) => [key, changedBy(type, fresh, key)] as const);
  const kept = changes.filter(([, value]) => value === undefined).map(([key]) => `${type.name}.${key}`);
  expect(unread).toEqual(expect.arrayContaining(kept));

  const changed = { ...fresh, ...Object.fromEntries(changes.filter(([, value]) => value !== undefined)) };
  expect(saved(type, type.read(changed))).toEqual(changed);
  expect(saved(type, type.copy(type.read(changed)))).toEqual(changed);
});

test('new records are stored under the names, and with the defaults, that the shops’ apps know', async () => {
  vi.setSystemTime(new Date(2025, 0, 31));
  const stored = new Map(Object.values(records).map((type) => [type.name, saved(type, type.make())]));
  const nameOf = new Map([...stored].map(([name, keys]) => [JSON.stringify(keys), name]));
  const lines = [...stored].flatMap(([name, keys]) =>
    Object.entries(keys).map(([key, value]) => {
      const text = JSON.stringify(value);
      return `${name}.${key} = ${nameOf.get(text) ?? text}`;
    }),
  );
  await expect(`${lines.sort().join('\n')}\n`).toMatchFileSnapshot('./samples/newRecords.txt');
  vi.useRealTimers();
});
