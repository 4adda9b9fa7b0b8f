import { runInAction } from 'mobx';

export function swapEntries<Entry>(list: Entry[], position: number, other: number): void {
  const [dragged, displaced] = [list[position], list[other]];
  if (dragged === undefined || displaced === undefined) return;
  runInAction(() => {
    list[position] = displaced;
    list[other] = dragged;
  });
}

/** Swaps a dragged entry with the one that it was dropped on. The gap before the first entry is 0. */
export const exchangeEntries = <Entry>(list: Entry[], position: number, gap: number): void =>
  swapEntries(list, position, gap > position ? gap - 1 : gap);
