import { autorun } from 'mobx';
import { expect, test } from 'vitest';
import { type Field, later, list, memberOf, number, text } from './fields';
import { record } from './record';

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
