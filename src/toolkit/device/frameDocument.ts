import { setInteractionModality } from 'react-aria';
import type { Swiper } from 'swiper';

/** Elements of a frame belong to another realm, and libraries ask `instanceof` of ours: theirs count too. */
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
 * Makes the document of a frame a part of the application: the same style sheets, also those that load later, the same
 * knowledge of what the owner works with. Resolves when the sheets there are have loaded.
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
  // The page stack refills the browser's history with each touch.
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

/** Stops the films that run in an element, and gives the way to let them go on. */
export function holdFilms(element: HTMLElement): () => void {
  const running = [...element.querySelectorAll<HTMLMediaElement>('video, audio')].filter((film) => !film.paused);
  for (const film of running) film.pause();
  return () => {
    // One that was taken away meanwhile would still be heard.
    for (const film of running) if (film.isConnected) film.play().catch(() => {});
  };
}

/** A carousel listens to the top document only; in a frame it is told of the drags there. */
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
