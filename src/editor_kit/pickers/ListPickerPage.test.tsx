// @vitest-environment happy-dom
import { act } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Loader, wholeList } from '../../api/Loader';
import { loggedOut } from '../../api/UnexpectedAnswer';
import { AppModel } from '../../model/AppModel';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { control, seeEverything, show, tap, type } from '../testScreen';
import type { PickerKind } from './PickerKind';
import { pickOne, pickSeveral } from './pickEntries';

const fruits = ['Apple', 'Apricot', 'Pear', 'Plum', 'Fig &amp; Date'];
let answers = true;
const model = new AppModel();
const fruit: PickerKind<{ name: string }> = {
  label: 'Fruits',
  load: () =>
    new Loader({
      load: async (page, search) => {
        if (!answers) throw loggedOut();
        const found = fruits.filter((name) => name.includes(search)).slice(page * 2 - 2, page * 2);
        return { items: found.map((name) => ({ name })) };
      },
      fullPage: 2,
    }),
  search: 'site',
  idOf: ({ name }) => name,
  titleOf: ({ name }) => name,
  fromAddress: (name) => ({ name }),
};

const names = Array.from({ length: 250 }, (_, index) => `Tag ${index + 1}`);
const tag: PickerKind<{ name: string }> = {
  ...fruit,
  load: () => wholeList(async () => names.map((name) => ({ name }))),
  search: 'here',
};

const picked = vi.fn();
function Opener() {
  const views = useViews();
  return (
    <>
      <Button onPress={async () => picked((await pickOne(views, fruit, 'Plum'))?.name)}>One</Button>
      <Button onPress={() => pickOne(views, { ...fruit, beginsWithCurrent: true }, 'Plum')}>File</Button>
      <Button onPress={() => pickOne(views, tag)}>Tag</Button>
      <Button onPress={async () => picked((await pickSeveral(views, fruit)).map(({ name }) => name))}>Several</Button>
    </>
  );
}
const all = ['Apple', 'Apricot', 'Pear', 'Plum', 'Fig & Date'];
async function listed(expected: string[]) {
  const titles = () => [...document.querySelectorAll('.list-tile-title')].map((title) => title.textContent);
  for (let patience = 400; patience > 0 && titles().join() !== expected.join(); patience--) {
    await act(() => new Promise((done) => setTimeout(done, 50)));
  }
  expect(titles()).toEqual(expected);
}

beforeEach(async () => {
  seeEverything();
  picked.mockClear();
  await show(<Opener />, { model });
});

test('one is chosen, and stays so while others are searched for', async () => {
  await tap('One');
  await listed(all);
  expect(control('Plum').checked).toBe(true);
  await tap('Pear');
  await type('Search', 'Ap');
  await listed(['Apple', 'Apricot']);
  expect(control('Apple').tabIndex, 'the keyboard gets in without the chosen one').toBe(0);
  await type('Search', '');
  await listed(all);
  expect(control('Pear').checked).toBe(true);
  await tap('OK');
  expect(picked).toHaveBeenCalledExactlyOnceWith('Pear');
});

test('the file that was chosen before comes first, and once', async () => {
  await tap('File');
  await listed(['Plum', 'Apple', 'Apricot', 'Pear', 'Fig & Date']);
  expect(control('Plum').checked).toBe(true);
  for (const name of ['Pear', 'Plum']) await tap(name);
  expect(control('Plum').checked).toBe(true);
  await type('Search', 'Ap');
  await listed(['Apple', 'Apricot']);
});

test('a search that is answered takes the failure before it away', async () => {
  answers = false;
  await tap('One');
  await vi.waitFor(() => control('Try again'));
  answers = true;
  await type('Search', 'Ap');
  await listed(['Apple', 'Apricot']);
  expect(document.querySelector('[role=alert]')).toBeNull();
});

test('a search that fails says why, not that nothing was found, and can be tried again', async () => {
  await tap('One');
  await listed(all);
  await type('Search', 'Kiwi');
  await listed([]);
  answers = false;
  await type('Search', 'Ap');
  await vi.waitFor(() => control('Try again'));
  expect(document.querySelector('[role=alert]')!.textContent).toBe('Please log in again.');
  expect(document.body.textContent).not.toContain('Nothing found');
  answers = true;
  await tap('Try again');
  await listed(['Apple', 'Apricot']);
});

test('several come in the order in which they were touched; the way back gives none', async () => {
  await tap('Several');
  await listed(all);
  for (const name of ['Plum', 'Apple', 'Pear', 'Apple', 'OK (2)']) await tap(name);
  expect(picked).toHaveBeenLastCalledWith(['Plum', 'Pear']);
  await tap('Several');
  await listed(all);
  for (const name of ['Plum', 'Back']) await tap(name);
  expect(picked).toHaveBeenLastCalledWith([]);
});

test('what isn’t listed is typed as an address, which is completed, and joins what was chosen', async () => {
  const kiwi = 'https://www.fruit.example/my%20kiwi.jpg';
  const typeKiwi = async () => {
    await tap('Type an address');
    await type('Address', 'not an address');
    await tap('Save');
    await type('Address', 'www.fruit.example/my kiwi.jpg ');
    await tap('Save');
  };
  await tap('One');
  await typeKiwi();
  expect(picked).toHaveBeenLastCalledWith(kiwi);
  await tap('Several');
  await listed(all);
  await tap('Pear');
  await typeKiwi();
  expect(picked).toHaveBeenLastCalledWith(['Pear', kiwi]);
});

test('hundreds that come at once are drawn to the last when they are looked at', async () => {
  await tap('Tag');
  await listed(names);
  await type('Search', '25');
  await listed(['Tag 25', 'Tag 125', 'Tag 225', 'Tag 250']);
});
