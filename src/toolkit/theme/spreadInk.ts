import './ink.css';

/** Lets ink spread from the point that was touched. Only the innermost touchable thing answers. */
export function spreadInk({ target, clientX, clientY }: PointerEvent): void {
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
  // A finger that starts to scroll leaves no trace.
  touched.ownerDocument.addEventListener('pointercancel', () => drop.remove(), { once: true });
}
