/** What scrolls an element: the nearest one around it that can. */
export function scrollerOf(element: HTMLElement): HTMLElement {
  const parent = element.parentElement!;
  const { overflowY } = parent.ownerDocument.defaultView!.getComputedStyle(parent);
  return ['auto', 'scroll'].includes(overflowY) || !parent.parentElement ? parent : scrollerOf(parent);
}
