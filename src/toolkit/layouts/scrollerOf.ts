/** The nearest scroll container around an element, or the document's root element. */
export function scrollerOf(element: HTMLElement): HTMLElement {
  const parent = element.parentElement!;
  const { overflowY } = parent.ownerDocument.defaultView!.getComputedStyle(parent);
  return ['auto', 'scroll'].includes(overflowY) || !parent.parentElement ? parent : scrollerOf(parent);
}
