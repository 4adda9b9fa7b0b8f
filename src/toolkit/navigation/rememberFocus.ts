const FOCUSABLE = ':is(a, button, input, textarea, [tabindex]):not([tabindex="-1"], :disabled)';

/**
 * Gives the way to bring the focus back to an element. Where that is gone by then, as a row that was deleted, what has
 * taken its place gets it, or the last one before it.
 */
export function rememberFocus(element: Element): () => void {
  const steps: { parent: Element; index: number }[] = [];
  for (let step = element; step.parentElement; step = step.parentElement) {
    steps.push({ parent: step.parentElement, index: [...step.parentElement.children].indexOf(step) });
  }
  return () => {
    if (element.isConnected) return (element as HTMLElement).focus({ preventScroll: true });
    const place = steps.find(({ parent }) => parent.isConnected);
    const neighbour = place && (place.parent.children[place.index] ?? place.parent.lastElementChild);
    neighbour?.querySelector<HTMLElement>(FOCUSABLE)?.focus({ preventScroll: true });
  };
}
