/**
 * Says where a view would lie if it were as small as the card that it opens from. The style sheets move it from there, and
 * back. All is told in parts of the view, which holds on a scaled device, too. A card that is gone or out of view meanwhile
 * leaves the view to come and go as others do.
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
  // What is left over of the view where the card has another shape.
  view.style.setProperty('--beside-card', part(1 - width / scale));
  view.style.setProperty('--below-card', part(1 - height / scale));
}
