const FOCUSABLE = ':is(a, button, input, textarea, [tabindex]):not([tabindex="-1"], :disabled)';

/**
 * Returns a function that focuses the element again. If it was removed, like a deleted row, the focus goes to its
 * neighbour.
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
