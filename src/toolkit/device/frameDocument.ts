import { setInteractionModality } from 'react-aria';
import type { Swiper } from 'swiper';

/** Each frame has its own `Node` class. Libraries rely on `instanceof`, so this makes it accept a frame's elements. */
const isOurs = Function.prototype[Symbol.hasInstance];
Object.defineProperty(Node, Symbol.hasInstance, {
  value(this: { name: string }, it: Node | null | undefined) {
    if (isOurs.call(this, it)) return true;
    const theirs = it?.ownerDocument?.defaultView?.[this.name as 'Node'];
    return theirs !== undefined && isOurs.call(theirs, it);
  },
});

const SHEETS = ':is(head, body) > :is(style, link[rel=stylesheet])';

/**
 * Gives a frame's document the application's style sheets, also later ones, and reports its keys and pointers to React
 * Aria. Resolves when the present sheets have loaded.
 */
export async function adoptFrame(frame: Document): Promise<void> {
  const copies = new Map<Node, HTMLElement>();
  const copy = (nodes: Iterable<Node>) =>
    [...nodes]
      .filter((node): node is HTMLElement => node instanceof HTMLElement && node.matches(SHEETS))
      .map((sheet) => {
        const twin = frame.importNode(sheet, true);
        copies.set(sheet, twin);
        frame.head.append(twin);
        return twin;
      });

  const observer = new MutationObserver((changes) => {
    for (const { addedNodes, removedNodes } of changes) {
      copy(addedNodes);
      for (const node of removedNodes) copies.get(node)?.remove();
    }
  });
  for (const place of [document.head, document.body]) observer.observe(place, { childList: true });
  frame.defaultView!.addEventListener('pagehide', () => observer.disconnect());

  frame.addEventListener('keydown', () => setInteractionModality('keyboard'), true);
  frame.addEventListener('pointerdown', () => setInteractionModality('pointer'), true);
  // `followBrowserBack` adds history entries with each click, also with those in frames.
  frame.addEventListener('click', () => window.dispatchEvent(new Event('click')), true);

  const loading = copy(document.querySelectorAll(SHEETS)).filter((sheet) => sheet.matches('link'));
  await Promise.all(
    loading.map(
      (sheet) =>
        new Promise((done) => {
          sheet.onload = done;
          sheet.onerror = done;
        }),
    ),
  );
}

/** A carousel listens for drags only in the top document. This passes on those in its frame. */
export function followDragsInFrame(carousel: Swiper): void {
  const frame = carousel.el.ownerDocument;
  if (frame === document) return;
  const listening = new AbortController();
  carousel.on('destroy', () => listening.abort());
  const { signal } = listening;
  for (const type of ['pointermove', 'touchmove'] as const) {
    frame.addEventListener(type, carousel.onTouchMove, { passive: false, signal });
  }
  for (const type of ['pointerup', 'pointercancel', 'touchend', 'touchcancel'] as const) {
    frame.addEventListener(type, carousel.onTouchEnd, { signal });
  }
}
