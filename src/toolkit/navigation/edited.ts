import { observable, runInAction } from 'mobx';
import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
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
    // A covered page keeps its scroll position for when the owner comes back.
    if (!isNow || place.current!.closest('[inert]')) return;
    return keepInView(place.current!, behavior);
  }, [isNow, place]);
  return isNow;
}

/**
 * Content that appears on the way pushes the place out of view, so this scrolls again until the owner does something
 * in `around`.
 */
export function keepInView(place: Element, behavior: ScrollBehavior, around: Document | Element = place.ownerDocument) {
  const show = () => place.scrollIntoView({ block: 'nearest', inline: 'nearest', behavior });
  const growth = new ResizeObserver(() => {
    show();
    // WebKit undoes a scroll to content that it hasn't painted yet.
    requestAnimationFrame(show);
  });
  const owner = abortOnInput(around);
  owner.signal.addEventListener('abort', () => growth.disconnect());
  show();
  growth.observe(place.parentElement!);
  return () => owner.abort();
}
