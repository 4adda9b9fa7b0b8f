import { runInAction } from 'mobx';

export function swapEntries<Entry>(list: Entry[], position: number, other: number): void {
  const [dragged, displaced] = [list[position], list[other]];
  if (dragged === undefined || displaced === undefined) return;
  runInAction(() => {
    list[position] = displaced;
    list[other] = dragged;
  });
}

/** Swaps a dragged entry with the one that it is dropped on. Gap 0 lies before the first entry. */
export const exchangeEntries = <Entry>(list: Entry[], position: number, gap: number): void =>
  swapEntries(list, position, gap > position ? gap - 1 : gap);
