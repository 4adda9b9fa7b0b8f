/**
 * Tells the style sheets where a view starts that grows out of a card, in shares of the view's size. If the card is out
 * of view, the view gets the usual transition.
 */
export function layOnCard(view: HTMLElement, card: Element): void {
  const from = card.getBoundingClientRect();
  const to = view.getBoundingClientRect();
  const screen = view.closest('.page-stack')!.getBoundingClientRect();
  const isInView =
    from.width > 0 &&
    from.right > screen.left &&
    from.left < screen.right &&
    from.bottom > screen.top &&
    from.top < screen.bottom;
  view.toggleAttribute('data-card', isInView);
  if (!isInView) return;

  const [width, height] = [from.width / to.width, from.height / to.height];
  const [x, y] = [(from.left - to.left) / to.width, (from.top - to.top) / to.height];
  const scale = Math.max(width, height);
  const part = (share: number) => `${share * 100}%`;
  view.style.setProperty('--on-card', `translate(${part(x)}, ${part(y)}) scale(${scale})`);
  // The parts of the view that are cut off, since the card has another aspect ratio.
  view.style.setProperty('--beside-card', part(1 - width / scale));
  view.style.setProperty('--below-card', part(1 - height / scale));
}
