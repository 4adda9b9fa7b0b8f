import { expect, test } from 'vitest';
import { type CollapsingBar, hiddenAfterScroll, hiddenAfterSnap } from './collapse';

const bar = (isPinned: boolean, isFloating: boolean): CollapsingBar => ({
  height: 200,
  lowest: 56,
  isPinned,
  isFloating,
});

/** The hidden pixels of a bar at each place of a scroll that begins at the page's top. */
function hiddenAlong(bar: CollapsingBar, places: number[]) {
  let [hidden, before] = [0, 0];
  return places.map((now) => {
    hidden = hiddenAfterScroll(bar, hidden, before, now);
    before = now;
    return hidden;
  });
}

test.each([
  [
    'a plain bar leaves with the page and comes at its top only',
    bar(false, false),
    [100, 500, 300, 50],
    [100, 200, 200, 50],
  ],
  ['a pinned bar keeps its row', bar(true, false), [100, 500, 300, 50], [100, 144, 144, 50]],
  ['a floating bar comes back at once', bar(false, true), [100, 500, 450, 400, 100], [100, 200, 150, 100, 0]],
  ['a pinned and floating one opens from its row', bar(true, true), [500, 450, 300], [144, 94, 0]],
  ['nothing is hidden while the page is pulled down', bar(true, true), [100, -40], [100, 0]],
])('%s', (_why, collapsing, places, hidden) => expect(hiddenAlong(collapsing, places)).toEqual(hidden));

test.each([
  ['hides on the way down, however little of it is hidden', true, 500, 200],
  ['opens on the way up', false, 500, 0],
  ['stays at the top of the page', true, 150, 0],
])('a bar that snaps %s', (_does, isLeaving, place, hidden) =>
  expect(hiddenAfterSnap(bar(false, true), isLeaving, place)).toBe(hidden),
);
