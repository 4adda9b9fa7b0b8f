// @vitest-environment happy-dom
import { act } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { iconCatalogue } from '../../catalogues/icons/iconCatalogue';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { show, tap } from '../testScreen';
import { pickIcon } from './pickIcon';

const picked = vi.fn();
function Opener({ current }: { current: string }) {
  const views = useViews();
  return <Button onPress={() => pickIcon(views, current, picked)}>Icon</Button>;
}
const icon = (name: string) => document.querySelector<HTMLElement>(`[title="${name}"]`)!;
const chosen = () =>
  [...document.querySelectorAll('[aria-selected=true] [title]')].map((it) => it.getAttribute('title'));

beforeEach(() => Promise.all(iconCatalogue.map((family) => family.load())));

test('each icon that is touched is told and marked, also when its family is opened again', async () => {
  await show(<Opener current="MaterialIcons.ten_k" />);
  for (const name of ['Icon', 'Material Icons']) await tap(name);
  expect(chosen()).toEqual(['Ten K']);
  for (const name of ['Ten Mp', 'Twelve Mp']) await act(() => icon(name).click());
  expect(picked.mock.calls).toEqual([['MaterialIcons.ten_mp'], ['MaterialIcons.twelve_mp']]);
  for (const name of ['Back', 'Remix Icons']) await tap(name);
  expect(chosen()).toEqual([]);
  for (const name of ['Back', 'Material Icons']) await tap(name);
  expect(chosen()).toEqual(['Twelve Mp']);
});
