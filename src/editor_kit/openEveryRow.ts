import { act } from 'react';
import { expect } from 'vitest';
import { eventually, isThere, tap } from './testScreen';

/** Leaves out the phone of a preview, whose app has pages and rows of its own. */
const outsidePhones = (kind: string) =>
  [...document.querySelectorAll<HTMLElement>(kind)].filter((element) => !element.closest('.previewed-page-phone'));

const inReach = (kind: string) => outsidePhones(kind).filter((element) => !element.closest('[inert]'));

const depth = () => outsidePhones('.stacked-view').length;

const ways = () =>
  new Map(
    inReach('.list-tile-press').map((row) => [
      document.getElementById(row.getAttribute('aria-labelledby')!)!.textContent,
      row,
    ]),
  );

/**
 * Opens every page that the current editor leads to, tab by tab and row by row, and goes back each time.
 * @param seen Rows that were opened before, each as "row that led to its page › row". They are skipped.
 * @param choosers Matches rows whose pages aren't searched further, because a tap there would choose something.
 */
export async function openEveryRow(seen: Set<string>, choosers: RegExp, page = '') {
  const tabs = inReach('[role=tab]').map(({ textContent }) => textContent);
  for (const tab of tabs.length > 0 ? tabs : ['']) {
    if (tab) await tap(tab);
    for (const name of ways().keys()) {
      const way = `${page} › ${name}`;
      if (seen.has(way)) continue;
      seen.add(way);
      const before = depth();
      await act(async () => ways().get(name)!.click());
      await eventually(() => expect(depth(), way).toBeGreaterThan(before));
      if (isThere('Cancel')) await tap('Cancel');
      else {
        if (!choosers.test(name)) await openEveryRow(seen, choosers, name);
        await act(async () => inReach('[aria-label=Back]').at(-1)!.click());
      }
      await eventually(() => expect(depth(), way).toBe(before));
    }
  }
}
