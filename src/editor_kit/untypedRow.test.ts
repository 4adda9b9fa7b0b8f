import { expect, test } from 'vitest';
import { block } from '../model/block';
import type { Undo } from '../model/undo';
import { unsetIn } from './untypedRow';

test('a removed link can be put back while its title is changed, until there is another link', () => {
  const record = block.make({ linkType: 'onSale', title: 'Sale' });
  const when = ({ linkType }: typeof record) => linkType !== '';
  const undo: Undo = unsetIn(record, { when, to: ({ title }) => ({ linkType: '', title }) })!.do()!;
  record.title = 'Bargains';
  expect(undo.isOver!()).toBe(false);
  record.linkType = 'featured';
  expect(undo.isOver!()).toBe(true);
});
