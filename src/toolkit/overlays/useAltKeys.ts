import { type RefObject, useEffect, useEffectEvent } from 'react';

/** Letter by letter in lower case. */
type AltKeys = Readonly<Record<string, () => void>>;

/**
 * The Latin letter of a key. With Alt a Mac writes other signs in their place, and many keyboards have no Latin letters:
 * there it is the one that the same key has elsewhere.
 */
export const letterOf = ({ key, code }: Pick<KeyboardEvent, 'key' | 'code'>): string | undefined =>
  (/^[a-z]$/i.test(key) ? key : /^Key(.)$/.exec(code)?.[1])?.toLowerCase();

/** On a Mac, Alt belongs to what is written. */
const isWriting = (target: EventTarget | null) =>
  (target as Element).matches('input:not([type=range], [type=checkbox], [type=radio]), textarea, [contenteditable]');

/**
 * What letters do together with Alt, wherever the focus is, while the element can be reached. The browser keeps most
 * letters with Control for itself. A letter that is wanted twice belongs to whoever has the focus, or else came first.
 */
export function useAltKeys(place: RefObject<HTMLElement | null>, keys: AltKeys): void {
  const press = useEffectEvent((event: KeyboardEvent) => {
    if (!event.altKey || event.ctrlKey || event.metaKey || event.defaultPrevented || isWriting(event.target)) return;
    const action = keys[letterOf(event) ?? ''];
    if (!action || place.current!.closest('[inert]')) return;
    event.preventDefault();
    action();
  });
  useEffect(() => {
    const hearing = [place.current!, place.current!.ownerDocument];
    for (const one of hearing) one.addEventListener('keydown', press as EventListener);
    return () => {
      for (const one of hearing) one.removeEventListener('keydown', press as EventListener);
    };
  }, [place]);
}
