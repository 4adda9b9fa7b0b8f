// @vitest-environment happy-dom
import { observable } from 'mobx';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { type MenuItem, menuItem } from '../../model/menuItem';
import { control, eventually, show, tap, type } from '../testScreen';
import { EntriesPage } from './EntriesPage';
import type { ListKind } from './ListKind';

const plain: ListKind<MenuItem> = {
  titleOf: ({ title }) => title,
  make: () => menuItem.make({ title: 'New' }),
  rows: [{ control: 'text', field: 'title', label: 'Title', required: 'Please enter a title' }],
  maxEntries: 3,
};

const add = { type: menuItem, title: 'Add a drink', submitLabel: 'ADD' };

async function list(kind: Partial<ListKind<MenuItem>> = {}) {
  const entries = observable.array(
    ['Tea', 'Coffee'].map((title) => menuItem.make({ title })),
    { deep: false },
  );
  await show(<EntriesPage title="Drinks" entries={entries} kind={{ ...plain, ...kind }} />);
  return () => entries.map(({ title }) => title);
}

test('a new entry joins at once and opens, until there are as many as there can be', async () => {
  const titles = await list();
  await tap('Add');
  await type('Title', 'Cocoa');
  expect(titles()).toEqual(['Tea', 'Coffee', 'Cocoa']);
  await tap('Back');
  expect(() => control('Add')).toThrow();
  await tap('Tea');
  await type('Title', 'Chai');
  expect(titles()).toEqual(['Chai', 'Coffee', 'Cocoa']);
  expect([...document.querySelectorAll('h1')].at(-1)!.textContent).toBe('Chai');
});

test('where a form asks first, an entry joins once it is accepted', async () => {
  const titles = await list({ add });
  await tap('Add');
  await type('Title', '');
  await tap('ADD');
  expect(document.body.textContent).toContain('Please enter a title');
  await type('Title', 'Cocoa');
  await tap('Back');
  expect(titles()).toHaveLength(2);
  for (const name of ['Add', 'ADD']) await tap(name);
  expect(titles()).toEqual(['Tea', 'Coffee', 'New']);
});

test('who goes back from a new entry can still have what they typed', async () => {
  const titles = await list({ add });
  for (const name of ['Add', 'Back']) await tap(name);
  expect(() => control('Keep')).toThrow();
  await tap('Add');
  await type('Title', 'Cocoa');
  // After a reload, only what is in the list is still there.
  expect(titles()).toEqual(['Tea', 'Coffee', 'Cocoa']);
  await tap('Back');
  expect(titles()).toEqual(['Tea', 'Coffee']);
  await tap('Keep');
  expect(titles()).toEqual(['Tea', 'Coffee', 'Cocoa']);
});

test('a new entry without a name counts, too, as soon as it has any content', async () => {
  const rows = [{ control: 'text', field: 'description', label: 'Price' }] as const;
  const titles = await list({ rows, add });
  await tap('Add');
  expect(titles()).toHaveLength(2);
  await type('Price', '2');
  expect(titles()).toHaveLength(3);
});

test('a required text that is emptied stays as it was, and its form says what is missing', async () => {
  const titles = await list({ edit: { submitLabel: 'SAVE' } });
  await tap('Coffee');
  await type('Title', 'Cocoa');
  await type('Title', '');
  await act(async () => control('Title').blur());
  expect([control('Title').value, ...titles()]).toEqual(['', 'Tea', 'Coffee']);
  await tap('SAVE');
  expect(document.body.textContent).toContain('Please enter a title');
});

test('a new entry joins in no way while its form would refuse it, and can be completed after Back', async () => {
  const price = { control: 'text', field: 'description', label: 'Price', required: 'Please enter a price' } as const;
  const titles = await list({ rows: [...plain.rows!, price], add });
  await tap('Add');
  await type('Title', 'Cocoa');
  for (const name of ['Back', 'Keep']) await tap(name);
  expect(titles()).toHaveLength(2);
  await type('Price', '2');
  await tap('ADD');
  expect(titles()).toEqual(['Tea', 'Coffee', 'Cocoa']);
});

test('who types a new entry once more has it once', async () => {
  const titles = await list({ add });
  for (const end of ['Back', 'ADD']) {
    await tap('Add');
    await type('Title', 'Cocoa');
    await tap(end);
  }
  expect(titles()).toEqual(['Tea', 'Coffee', 'Cocoa']);
  await eventually(() => expect(() => control('Keep')).toThrow());
});

/** Presses the "Delete" button that lies behind the first row. */
const pressDelete = () => act(async () => document.querySelector<HTMLElement>('.slide-row-actions > button')!.click());

test('a deleted entry can be put back in its place, and what is large is asked about', async () => {
  const titles = await list({ asksToDelete: true });
  await pressDelete();
  expect(document.body.textContent).toContain('Are you sure you want to delete Tea');
  await tap('No');
  expect(titles()).toHaveLength(2);
  await pressDelete();
  await tap('Yes');
  expect(titles()).toEqual(['Coffee']);
  const undo = control('Undo');
  for (const _tapOfTwo of [1, 2]) await act(async () => undo.click());
  expect(titles()).toEqual(['Tea', 'Coffee']);
});

test('a row offers in its menu what a swipe uncovers, with “Delete” at the end', async () => {
  const titles = await list();
  await tap('Actions for Tea');
  const labels = () => [...document.querySelectorAll('.menu-entry-label')].map(({ textContent }) => textContent);
  await eventually(() => expect(labels()).toEqual(['Edit', 'Delete']));
  await tap('Delete');
  expect(titles()).toEqual(['Coffee']);
});

test('an entry that can’t be read has its title, if it came with one, and can only be deleted', async () => {
  const entries = observable.array([menuItem.placeholderFor!({ title: 'Tea', id: 'x' }), menuItem.placeholderFor!(7)], {
    deep: false,
  });
  await show(<EntriesPage title="Drinks" entries={entries as MenuItem[]} kind={plain} />);
  expect(document.body.textContent).toMatch(/Tea.*can’t be read.*can’t be read/);
  expect(() => control('Edit')).toThrow();
  await pressDelete();
  expect(entries.map(menuItem.write)).toEqual([7]);
});

test('an entry that is deleted on its own page takes the page with it', async () => {
  const titles = await list({ asksToDelete: true, edit: { canDelete: true } });
  for (const name of ['Coffee', 'Delete', 'Yes']) await tap(name);
  expect(titles()).toEqual(['Tea']);
  await vi.waitFor(() => expect(() => control('Title')).toThrow());
});
