// @vitest-environment happy-dom
import { act } from 'react';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { iconCatalogue } from '../../catalogues/icons/iconCatalogue';
import { loadEverydayWords } from '../../catalogues/icons/searchIcons';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { isThere, show, tap, type } from '../testScreen';
import { pickIcon } from './pickIcon';

const picked = vi.fn();
function Opener({ current }: { current: string }) {
  const views = useViews();
  return <Button onPress={async () => picked(await pickIcon(views, current))}>Icon</Button>;
}
const icon = (name: string) => document.querySelector<HTMLElement>(`[title="${name}"]`)!;
const chosen = () =>
  [...document.querySelectorAll('[aria-selected=true] [title]')].map((it) => it.getAttribute('title'));

beforeAll(() => Promise.all([loadEverydayWords(), ...iconCatalogue.map((family) => family.load())]));
beforeEach(async () => {
  picked.mockClear();
  await show(<Opener current="MaterialIcons.ten_k" />);
  await tap('Icon');
});

test('in its family the icon in force is marked, and a tap on another takes that and closes both pages', async () => {
  await tap('Material Icons');
  expect(chosen()).toEqual(['Ten K']);
  await act(() => icon('Ten Mp').click());
  expect(picked.mock.calls).toEqual([['MaterialIcons.ten_mp']]);
  expect(isThere('Back')).toBe(false);
});

test('an icon of any family is found by what it shows; the way back chooses none', async () => {
  await type('Search Icon', 'bread');
  expect(icon('Bakery Dining')).not.toBeNull();
  await act(() => icon('Bread Slice').click());
  expect(picked.mock.calls).toEqual([['FontAwesomeIcons.breadSlice']]);
  for (const name of ['Icon', 'Remix Icons', 'Back', 'Back']) await tap(name);
  expect(picked).toHaveBeenLastCalledWith(undefined);
});
