import { expect, test } from 'vitest';
import type { App } from './App';
import { siteLists } from './siteLists';

const listsWith = (answer: unknown) =>
  siteLists({
    api: { plainGet: async () => answer },
    services: { templates: 'https://designs.example' },
  } as never as App);

test('a ready-made design that can’t be read doesn’t keep the others away', async () => {
  const list = listsWith([
    { name: 'One' },
    null,
    { name: 'Two', blocks: 'none' },
    'Three',
    { name: 'Four' },
  ]).pageTemplates();
  await list.loadMore();
  expect(list.items.map(({ name }) => name)).toEqual(['One', 'Four']);
});

test('an answer that is no list of designs is a failure, and no empty list', async () => {
  await expect(listsWith({ message: 'Not found' }).pageTemplates().loadMore()).rejects.toThrow();
});
