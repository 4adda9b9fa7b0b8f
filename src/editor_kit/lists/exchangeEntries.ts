import { runInAction } from 'mobx';

/** Two entries change places; all others stay where they are. */
export function swapEntries<Entry>(list: Entry[], position: number, other: number): void {
  const [dragged, displaced] = [list[position], list[other]];
  if (dragged === undefined || displaced === undefined) return;
  runInAction(() => {
    list[position] = displaced;
    list[other] = dragged;
  });
}

/** The same for an entry that was dropped into a gap between others, and the one that it lands on. */
export const exchangeEntries = <Entry>(list: Entry[], position: number, gap: number): void =>
  swapEntries(list, position, gap > position ? gap - 1 : gap);
