import { observable, runInAction } from 'mobx';
import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import { scrollerOf } from '../layouts/scrollerOf';
import { useOnChange } from '../layouts/useOnChange';
import type { Brightness } from '../theme/Theme';
import { abortOnInput } from './abortOnInput';

/** What an open page edits: a record, or only the light or the dark theme. */
export type Edited = object | Brightness;

/** What is being edited, with the number of open pages that edit it. */
const edited = observable.map<Edited, number>([], { deep: false });

/** Previews frame a record that is edited, and scroll to it. */
export const isEdited = (it: Edited) => edited.has(it);

/** For long lists: observes only the few things that are edited, not each item. */
export function indexOfEdited(items: readonly unknown[]): number {
  const all: unknown[] = [...edited.keys()];
  return all.length === 0 ? -1 : items.findIndex((item) => all.includes(item));
}

/** For nested records in a preview: the one whose page was opened last. */
export const lastEdited = <Thing extends object>(things: readonly Thing[]): Thing | undefined =>
  [...edited.keys()].reverse().find((it) => things.includes(it as Thing)) as Thing | undefined;

/** For the parts of a record: whether the page that was opened last edits this one, and not another part or the whole. */
export const isEditedLast = (it: object) =>
  edited.has(it) && [...edited.keys()].findLast((other) => typeof other === 'object') === it;

/** The theme that an open page edits, which previews then show. */
export const editedBrightness = () => (['light', 'dark'] as const).find(isEdited);

/** Marks `it` as edited while the surrounding page is open. */
export function useEditing(it: Edited | null) {
  useLayoutEffect(() => {
    if (it === null) return;
    runInAction(() => edited.set(it, (edited.get(it) ?? 0) + 1));
    return () =>
      runInAction(() => {
        const left = edited.get(it)! - 1;
        if (left > 0) edited.set(it, left);
        else edited.delete(it);
      });
  }, [it]);
}

/** Tells whether a record is edited, and then scrolls to its `place`. Call this in an observer. */
export function useScrollToEdited(record: object | undefined, place: RefObject<HTMLElement | null>): boolean {
  const isNow = record !== undefined && isEdited(record);
  const wasThere = useRef(false);
  useEffect(() => {
    // Scrolls to a new element at once, because WebKit stops a long smooth scroll when content appears on the way.
    const behavior = wasThere.current ? 'smooth' : 'instant';
    wasThere.current = true;
    if (isNow) return keepInView(place.current!, behavior);
  }, [isNow, place]);
  return isNow;
}

/** Shows the edge of an edited record's `place` that moves with `inset`: that of a high one may be out of view. */
export function useScrollToMovedEdge(
  record: object,
  place: RefObject<HTMLElement | null>,
  edge: 'start' | 'end',
  inset: number,
): void {
  useOnChange(inset, () => {
    const element = place.current!;
    if (!isEdited(record) || element.closest('[inert]')) return;
    const { top, bottom } = element.getBoundingClientRect();
    const view = scrollerOf(element).getBoundingClientRect();
    if (edge === 'start' ? top < view.top : bottom > view.bottom)
      element.scrollIntoView({ block: edge, behavior: 'instant' });
  });
}

/** What is kept in view now: a block, and perhaps a part of it. */
const kept = new Set<HTMLElement>();

/**
 * Scrolls to a place again when content that appears on the way pushes it out of view, until the owner does something.
 * It also comes back when the window gets lower, as it does above an opened keyboard, so that nobody types blind.
 */
function keepInView(place: HTMLElement, behavior: ScrollBehavior) {
  const show = (how = behavior) => {
    // A covered page keeps its scroll position for when the owner comes back.
    if (place.closest('[inert]')) return;
    // Of a block that is higher than the view, its edited part must be seen. A smooth scroll to it would be stopped.
    const isHigh = place.offsetHeight > scrollerOf(place).clientHeight;
    const parts = isHigh ? [...kept].filter((it) => it !== place && place.contains(it)) : [];
    for (const it of [place, ...parts]) {
      it.scrollIntoView({ block: 'nearest', inline: 'nearest', behavior: parts.length > 0 ? 'instant' : how });
    }
  };
  // The outermost stack is as high as what is seen of the window, whatever messages take from the pages in it.
  const [screen = place] = place.ownerDocument.querySelectorAll<HTMLElement>('.page-stack');
  const owner = abortOnInput(place.ownerDocument);
  let height = screen.clientHeight;
  const sizes = new ResizeObserver(() => {
    // Scrolls at once, because a smooth scroll to the block would be stopped by the one to its heading.
    if (screen.clientHeight < height) show('instant');
    else if (!owner.signal.aborted) show();
    height = screen.clientHeight;
  });
  kept.add(place);
  show();
  for (const resized of [place.parentElement!, screen]) sizes.observe(resized);
  return () => {
    kept.delete(place);
    owner.abort();
    sizes.disconnect();
  };
}
