import { expect, test } from 'vitest';
import { Loader } from './Loader';
import { UnexpectedAnswer } from './UnexpectedAnswer';

const answer = (status: number) => new UnexpectedAnswer({ status, reason: '' }, null);
const entries = (count: number) => Array.from({ length: count }, (_, index) => index);

/** A loader that gets these answers: each is a number of entries, or a pair with the number of pages. */
function loaderOf(...answers: (number | [length: number, pages: number] | UnexpectedAnswer)[]) {
  const asked: number[] = [];
  const loader = new Loader({
    fullPage: 10,
    load: async (page) => {
      asked.push(page);
      const next = answers.shift()!;
      if (next instanceof UnexpectedAnswer) throw next;
      const [length, pages] = [next].flat();
      return { items: entries(length!), pages };
    },
  });
  return { loader, asked };
}

test.each([
  ['a full page may be followed by another', [10], 10, true],
  ['a shorter one is the last', [10, 9], 19, false],
  ['so is one that the site refuses', [10, answer(400)], 10, false],
])('%s', async (_why, answers, length, hasMore) => {
  const { loader } = loaderOf(...answers);
  for (const _page of answers) await loader.loadMore();
  expect(loader.items.length).toBe(length);
  expect(loader.hasMore).toBe(hasMore);
});

test('where the site counts its pages, one that holds nothing for this user is passed over', async () => {
  const { loader, asked } = loaderOf([0, 4], [0, 4], [3, 4], [0, 4]);
  await loader.loadMore();
  expect([loader.items.length, loader.hasMore]).toEqual([3, true]);
  await loader.loadMore();
  expect([loader.items.length, loader.hasMore]).toEqual([3, false]);
  expect(asked).toEqual([1, 2, 3, 4]);
});

test('a page that failed is asked for again, and never twice at once', async () => {
  const { loader, asked } = loaderOf(10, answer(500), 3);
  await Promise.all([loader.loadMore(), loader.loadMore()]);
  await expect(loader.loadMore()).rejects.toThrow('(500)');
  await loader.loadMore();
  expect(asked).toEqual([1, 2, 2]);
  expect(loader.items.length).toBe(13);
});

test('only the answer to the latest search counts', async () => {
  const searches: Record<string, (found: { items: string[] }) => void> = {};
  const loader = new Loader<string>({
    fullPage: 1,
    load: (_page, search) => new Promise((resolve) => Object.assign(searches, { [search]: resolve })),
  });
  const all = loader.loadMore();
  const lamp = loader.searchFor('lamp');
  searches.lamp!({ items: ['Lamp'] });
  await lamp;
  searches['']!({ items: ['Chair', 'Lamp'] });
  await all;
  expect(loader.items.slice()).toEqual(['Lamp']);
});
