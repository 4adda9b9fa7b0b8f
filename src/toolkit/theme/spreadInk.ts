import { releasePresses } from '../lists/releasePresses';
import './ink.css';

/** Lets ink spread from each point of a document that is touched, and touches of disabled controls end. */
export function answerTouches(document: Document): void {
  document.addEventListener('pointerdown', spreadInk, { capture: true, passive: true });
  // A finger that starts to scroll leaves no trace.
  document.addEventListener('pointercancel', () => {
    for (const drop of document.querySelectorAll('.ink-drop')) drop.remove();
  });
  // What is disabled gets no click. `usePress` would go on waiting for it, and miss the next tap once it is enabled.
  document.addEventListener('pointerup', ({ target }) => {
    if ((target as Element).closest('button, label')?.matches(':disabled, [data-disabled]')) releasePresses(document);
  });
}

/** Only the innermost touchable thing answers. */
function spreadInk({ target, clientX, clientY }: PointerEvent): void {
  const touched = (target as Element).closest<HTMLElement>('.ink');
  if (!touched || touched.hasAttribute('data-disabled')) return;
  const drop = touched.ownerDocument.createElement('span');
  drop.className = 'ink-drop';
  touched.append(drop);
  const { left, top, width, height } = drop.getBoundingClientRect();
  const [x, y] = [clientX - left, clientY - top];
  drop.style.setProperty('--ink-x', `${x}px`);
  drop.style.setProperty('--ink-y', `${y}px`);
  drop.style.setProperty('--ink-size', `${2 * Math.hypot(Math.max(x, width - x), Math.max(y, height - y))}px`);
  drop.addEventListener('animationend', () => drop.remove());
}
