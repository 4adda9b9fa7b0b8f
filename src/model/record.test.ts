import { autorun } from 'mobx';
import { describe, expect, expectTypeOf, test } from 'vitest';
import type { Block } from './block';
import type { BoxInsets } from './boxInsets';
import type { CarouselSettings } from './carouselSettings';
import type { Color } from './color';
import { list, memberOf, number, text } from './fields';
import { type Json, jsonText } from './json';
import { type FieldsOf, isUnread, type RecordOf, record } from './record';
import type { TextStyleSettings } from './textStyles';

const parts = { name: text(), length: number(1), side: memberOf('Side', ['left', 'right']) };
const twig = record('Twig', parts);
const branch = record('Branch', { ...parts, branches: list(twig) });

test('an observer follows the fields that it reads, and lists in every change', () => {
  const root = branch.read({ branches: [{ name: 'a' }, { name: 'b' }] });
  const seen: string[] = [];
  autorun(() => seen.push(`${root.name} ${root.branches.map((each) => each.name)}`));
  root.length = 2;
  root.name = 'oak';
  root.name = 'oak';
  root.branches.push(twig.make({ name: 'c' }));
  root.branches.splice(0, 1);
  root.branches.reverse();
  root.branches[0]!.name = 'd';
  root.branches = [];
  expect(seen).toEqual([' a,b', 'oak a,b', 'oak a,b,c', 'oak b,c', 'oak c,b', 'oak d,b', 'oak ']);
});

test('a new version keeps the object of each entry, also of equal ones', () => {
  const stored = { branches: [{ name: 'a' }, { name: 'a' }, { name: 'b' }] };
  const root = branch.read(stored);
  const before = [...root.branches];
  branch.reconcile(root, branch.read(stored));
  expect(root.branches.every((each, index) => each === before[index])).toBe(true);
});

test.each([
  ['Side.right', 'right', 'Side.left'],
  ['ui.Side.right', 'right', 'ui.Side.left'],
  ['right', 'right', 'Side.left'],
  ['Side.above', 'left', 'Side.left'],
])('%s shows as %s, is written back as it came, and keeps its type word when changed', (stored, shown, changed) => {
  const one = branch.read({ side: stored });
  expect(one.side).toBe(shown);
  if (stored !== 'right') expect(branch.write(one).side).toBe(stored);
  one.side = 'left';
  expect(branch.write(one).side).toBe(changed);
});

describe('what isn’t understood', () => {
  const twigs = [
    { name: 'a', length: 2, side: 'Side.left', leaves: { green: [1, 2] } },
    { name: { of: 'b' } },
  ] as const;
  const stored = {
    name: 'oak',
    length: 'long',
    side: 'Side.left',
    branches: [twigs[0], 'broken off', twigs[1]],
    birds: 1,
  };
  const written = (record: RecordOf<typeof branch>) => JSON.parse(jsonText(branch.write(record)));
  const last = { ...twigs[1], length: 1, side: 'Side.left' };
  const kept = { ...stored, branches: [twigs[0], 'broken off', last] };

  test.each([
    ['read', () => branch.read(stored)],
    ['copied', () => branch.copy(branch.read(stored))],
    ['reconciled', () => branch.reconcile(branch.read({ name: 'elm', roots: 3 }), branch.read(stored))],
    ['read again', () => branch.read(written(branch.read(stored)))],
  ])('is written back as it came from a record that was %s', (_how, get) => {
    const root = get();
    expect(root.length).toBe(1);
    expect(root.branches.map(({ name }) => name)).toEqual(['a', 'This entry can’t be read', '']);
    expect(written(root)).toEqual(kept);
  });

  test('stays beside what is changed, and gives way to a value of its own', () => {
    const root = branch.read(stored);
    root.name = 'elm';
    root.length = 3;
    root.branches[0]!.name = 'z';
    root.branches.splice(1, 1);
    expect(written(root)).toEqual({ ...kept, name: 'elm', length: 3, branches: [{ ...twigs[0], name: 'z' }, last] });
  });

  test('stays as it is in an entry that can’t be read, whatever all entries are given', () => {
    const { branches } = branch.read(stored);
    for (const each of branches) each.length = 4;
    expect(branches.map(isUnread)).toEqual([false, true, false]);
    expect(branches.map(twig.write)[1]).toBe('broken off');
  });
});

test('types are exact enough for editors to be described as data', () => {
  expectTypeOf<FieldsOf<TextStyleSettings, number>>().toEqualTypeOf<'fontSize' | 'letterSpacing' | 'wordSpacing'>();
  expectTypeOf<FieldsOf<TextStyleSettings, Color>>().toEqualTypeOf<'color' | 'backgroundColor'>();
  expectTypeOf<FieldsOf<TextStyleSettings, string>>().toEqualTypeOf<'fontFamily'>();
  expectTypeOf<FieldsOf<Block, BoxInsets>>().toEqualTypeOf<'blockMargin' | 'blockPadding'>();
  expectTypeOf<CarouselSettings['swiperLayout']>().toEqualTypeOf<'DEFAULT' | 'STACK' | 'TINDER' | 'CUSTOM'>();
  expectTypeOf<Omit<BoxInsets, never>>().not.toExtend<BoxInsets>();
  expectTypeOf<BoxInsets>().not.toExtend<Json>();
});
