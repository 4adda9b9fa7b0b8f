import { releasePresses } from '../lists/releasePresses';
import './ink.css';

/** Shows spreading ink at each point of a document that is touched, and ends presses on disabled controls. */
export function answerTouches(document: Document): void {
  document.addEventListener('pointerdown', spreadInk, { capture: true, passive: true });
  // A touch that turns into scrolling shows no ink.
  document.addEventListener('pointercancel', () => {
    for (const drop of document.querySelectorAll('.ink-drop')) drop.remove();
  });
  // A disabled control gets no click. `usePress` would wait for it, and miss the next tap once the control is enabled.
  document.addEventListener('pointerup', ({ target }) => {
    if ((target as Element).closest('button, label')?.matches(':disabled, [data-disabled]')) releasePresses(document);
  });
}

/** Only the innermost `.ink` element at the touched point reacts. */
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
