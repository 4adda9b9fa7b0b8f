import './ink.css';

/** Lets ink spread from the point that was touched. Only the innermost touchable thing answers. */
export function spreadInk({ target, clientX, clientY, pointerType }: PointerEvent): void {
  const touched = (target as Element).closest<HTMLElement>('.ink');
  if (!touched || touched.hasAttribute('data-disabled')) return;
  const { left, top } = touched.getBoundingClientRect();
  const point = { '--ink-x': `${clientX - left}px`, '--ink-y': `${clientY - top}px` };
  const drop = touched.animate(
    [
      { ...point, '--ink-spread': '0%', '--ink-drop': 1 },
      { ...point, '--ink-spread': '100%', '--ink-drop': 1, offset: 0.55 },
      { ...point, '--ink-spread': '100%', '--ink-drop': 0 },
    ],
    // A finger that starts to scroll leaves no trace.
    { duration: 450, easing: 'ease-out', delay: pointerType === 'touch' ? 70 : 0, pseudoElement: '::after' },
  );
  touched.ownerDocument.addEventListener('pointercancel', () => drop.cancel(), { once: true });
}
