import { type RefObject, useEffect, useEffectEvent } from 'react';

/** Maps a lower-case letter to its action. */
type AltKeys = Readonly<Record<string, () => void>>;

/**
 * Latin letter of a key. `code` helps where `key` doesn't: on a Mac, Alt changes the typed character, and many
 * keyboards have no Latin letters.
 */
export const letterOf = ({ key, code }: Pick<KeyboardEvent, 'key' | 'code'>): string | undefined =>
  (/^[a-z]$/i.test(key) ? key : /^Key(.)$/.exec(code)?.[1])?.toLowerCase();

/** In a text field, Alt types special characters on a Mac. */
const isWriting = (target: EventTarget | null) =>
  (target as Element).matches('input:not([type=range], [type=checkbox], [type=radio]), textarea, [contenteditable]');

/**
 * Runs an action when Alt and its letter are pressed, wherever the focus is, unless the element is inert. Browsers
 * reserve most letters with Ctrl. If two elements use the same letter, the one with the focus wins, then the first.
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
