import { runInAction } from 'mobx';

/** The dragged entry and the one in its new place change places; all others stay where they are. */
export function exchangeEntries<Entry>(list: Entry[], position: number, gap: number): void {
  const other = gap > position ? gap - 1 : gap;
  const [dragged, displaced] = [list[position], list[other]];
  if (dragged === undefined || displaced === undefined) return;
  runInAction(() => {
    list[position] = displaced;
    list[other] = dragged;
  });
}
