import { observable, runInAction } from 'mobx';
import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import type { Brightness } from '../theme/Theme';
import { abortOnInput } from './abortOnInput';

/** What an open page changes: a record, or what only one of the two themes shows. */
export type Edited = object | Brightness;

/** With the number of pages that change it. */
const edited = observable.map<Edited, number>([], { deep: false });

/** For previews, which frame the record and turn to it. */
export const isEdited = (it: Edited) => edited.has(it);

/** For long lists. It asks about the few things that are edited, not about each entry. */
export function indexOfEdited(items: readonly unknown[]): number {
  const all: unknown[] = [...edited.keys()];
  return all.length === 0 ? -1 : items.findIndex((item) => all.includes(item));
}

/** For previews of things that lie in each other: the one of them whose page was opened last. */
export const lastEdited = <Thing extends object>(things: readonly Thing[]): Thing | undefined =>
  [...edited.keys()].reverse().find((it) => things.includes(it as Thing)) as Thing | undefined;

/** Which of the two themes an open page changes. Previews show that one. */
export const editedBrightness = () => (['light', 'dark'] as const).find(isEdited);

/** Says that the page around changes this; null is nothing. */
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

/** For the observer that shows the record at this place: brings it into view once it is edited. */
export function useIsEdited(record: object | undefined, place: RefObject<HTMLElement | null>): boolean {
  const isNow = record !== undefined && isEdited(record);
  const wasThere = useRef(false);
  useEffect(() => {
    // What is built only now may be far away, and WebKit stops on a long way where it passes what is built meanwhile.
    const behavior = wasThere.current ? 'smooth' : 'instant';
    wasThere.current = true;
    // Who comes back to a page that was covered finds it as it was.
    if (!isNow || place.current!.closest('[inert]')) return;
    return keepInView(place.current!, behavior);
  }, [isNow, place]);
  return isNow;
}

/** What is built on the way there grows and would push it out again, so it is followed until the owner goes on. */
function keepInView(place: HTMLElement, behavior: ScrollBehavior) {
  const show = () => place.scrollIntoView({ block: 'nearest', inline: 'nearest', behavior });
  const growth = new ResizeObserver(show);
  const owner = abortOnInput(place.ownerDocument);
  owner.signal.addEventListener('abort', () => growth.disconnect());
  show();
  growth.observe(place.parentElement!);
  return () => owner.abort();
}
