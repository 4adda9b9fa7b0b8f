import { autorun } from 'mobx';
import { expect, expectTypeOf, test } from 'vitest';
import type { Block } from './block';
import type { BoxInsets } from './boxInsets';
import type { CarouselSettings } from './carouselSettings';
import type { Color } from './color';
import { type Field, later, list, memberOf, number, text } from './fields';
import type { Json } from './json';
import { type FieldsOf, record } from './record';
import type { TextStyleSettings } from './textStyles';

interface Branch {
  name: string;
  branches: Branch[];
}
const branch = record('Branch', {
  name: text(),
  length: number(1),
  side: memberOf('Side', ['left', 'right']),
  branches: list(later((): Field<Branch> => branch)),
});

test('an observer follows the fields that it reads, and lists in every change', () => {
  const root = branch.read({ branches: [{ name: 'a' }, { name: 'b' }] });
  const seen: string[] = [];
  autorun(() => seen.push(`${root.name} ${root.branches.map((each) => each.name)}`));
  root.length = 2;
  root.name = 'oak';
  root.name = 'oak';
  root.branches.push(branch.make({ name: 'c' }));
  root.branches.splice(0, 1);
  root.branches.reverse();
  root.branches[0]!.name = 'd';
  root.branches = [];
  expect(seen).toEqual([' a,b', 'oak a,b', 'oak a,b,c', 'oak b,c', 'oak c,b', 'oak d,b', 'oak ']);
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

test('an error names the record, the key and the way there', () => {
  const stored = { branches: [{}, { branches: [{ length: 'long' }] }] };
  expect(() => branch.read(stored)).toThrow('Branch: "long" is no number at branches[1].branches[0].length');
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
