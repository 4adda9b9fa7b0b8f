// @vitest-environment happy-dom
import { act } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Loader } from '../../api/Loader';
import { Button } from '../../toolkit/controls/Button';
import { usePages } from '../../toolkit/navigation/usePages';
import { control, show, tap, type } from '../testScreen';
import { pickOne, pickSeveral } from './ListPickerPage';
import type { PickerKind } from './PickerKind';

// Everything is in view, so each list loads its next page at once.
class InView {
  constructor(private readonly tell: (entries: { isIntersecting: boolean }[]) => void) {}
  observe = () => setTimeout(() => this.tell([{ isIntersecting: true }]));
  disconnect() {}
}

const fruits = ['Apple', 'Apricot', 'Pear', 'Plum', 'Fig &amp; Date'];
const fruit: PickerKind<{ name: string }> = {
  label: 'Fruits',
  load: () =>
    new Loader({
      load: async (page, search) =>
        fruits
          .filter((name) => name.includes(search))
          .slice(page * 2 - 2, page * 2)
          .map((name) => ({ name })),
      fullPage: 2,
    }),
  search: 'site',
  idOf: ({ name }) => name,
  titleOf: ({ name }) => name,
};

const picked = vi.fn();
function Opener() {
  const pages = usePages();
  return (
    <>
      <Button onPress={async () => picked((await pickOne(pages, fruit, 'Plum'))?.name)}>One</Button>
      <Button onPress={async () => picked((await pickSeveral(pages, fruit)).map(({ name }) => name))}>Several</Button>
    </>
  );
}
const listed = () => [...document.querySelectorAll('.list-tile-title')].map((title) => title.textContent);
const listComes = () => act(() => new Promise((done) => setTimeout(done, 300)));
const search = async (text: string) => {
  await type('Search', text);
  await listComes();
};

beforeEach(async () => {
  vi.stubGlobal('IntersectionObserver', InView);
  picked.mockClear();
  await show(<Opener />);
});

test('one is chosen, and stays so while others are searched for', async () => {
  await tap('One');
  await listComes();
  expect(listed()).toEqual(['Apple', 'Apricot', 'Pear', 'Plum', 'Fig & Date']);
  expect(control('Plum').checked).toBe(true);
  await tap('Pear');
  await search('Ap');
  expect(listed()).toEqual(['Apple', 'Apricot']);
  await search('');
  expect(listed()).toHaveLength(5);
  expect(control('Pear').checked).toBe(true);
  await tap('OK');
  expect(picked).toHaveBeenCalledExactlyOnceWith('Pear');
});

test('several come in the order in which they were touched; the way back gives none', async () => {
  await tap('Several');
  await listComes();
  for (const name of ['Plum', 'Apple', 'Pear', 'Apple', 'OK (2)']) await tap(name);
  expect(picked).toHaveBeenLastCalledWith(['Plum', 'Pear']);
  await tap('Several');
  await listComes();
  for (const name of ['Plum', 'Back']) await tap(name);
  expect(picked).toHaveBeenLastCalledWith([]);
});
