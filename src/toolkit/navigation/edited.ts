import { observable, runInAction } from 'mobx';
import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import type { Brightness } from '../theme/Theme';
import { abortOnInput } from './abortOnInput';

/** What an open page edits: a record, or one of the two themes, given by its brightness. */
export type Edited = object | Brightness;

/** Everything that is being edited, with the number of open pages that edit it. */
const edited = observable.map<Edited, number>([], { deep: false });

/** Tells whether an open page edits a record or a theme. Previews frame such a record and scroll to it. */
export const isEdited = (it: Edited) => edited.has(it);

/** The index of the first edited item, or -1. For long lists, since it observes only the few things that are edited. */
export function indexOfEdited(items: readonly unknown[]): number {
  const all: unknown[] = [...edited.keys()];
  return all.length === 0 ? -1 : items.findIndex((item) => all.includes(item));
}

/** Among nested records in a preview, finds the one whose page was opened last. */
export const lastEdited = <Thing extends object>(things: readonly Thing[]): Thing | undefined =>
  [...edited.keys()].reverse().find((it) => things.includes(it as Thing)) as Thing | undefined;

/** The theme, light or dark, that an open page edits. Previews show that theme. */
export const editedBrightness = () => (['light', 'dark'] as const).find(isEdited);

/** Marks `it` as edited while the surrounding page is open. Null marks nothing. */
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

/** Tells whether the record shown at `place` is edited, and scrolls there once it is. Call this in an observer. */
export function useIsEdited(record: object | undefined, place: RefObject<HTMLElement | null>): boolean {
  const isNow = record !== undefined && isEdited(record);
  const wasThere = useRef(false);
  useEffect(() => {
    // A new element may be far away. WebKit stops smooth scrolling over a long way when content appears on it.
    const behavior = wasThere.current ? 'smooth' : 'instant';
    wasThere.current = true;
    // A covered page keeps its scroll position, so that the owner finds it unchanged when they come back.
    if (!isNow || place.current!.closest('[inert]')) return;
    return keepInView(place.current!, behavior);
  }, [isNow, place]);
  return isNow;
}

/**
 * Content that appears on the way pushes the element out of view again. So this scrolls there until the owner goes on.
 */
function keepInView(place: HTMLElement, behavior: ScrollBehavior) {
  const show = () => place.scrollIntoView({ block: 'nearest', inline: 'nearest', behavior });
  const growth = new ResizeObserver(show);
  const owner = abortOnInput(place.ownerDocument);
  owner.signal.addEventListener('abort', () => growth.disconnect());
  show();
  growth.observe(place.parentElement!);
  return () => owner.abort();
}
