import { abortOnInput } from '../navigation/abortOnInput';

/**
 * Scrolls a list to one of its rows. Rows that are drawn on the way push it out of view, so this scrolls again until
 * the owner does something on the list's page. Returns a function that ends this.
 */
export function keepRowInView(row: Element): () => void {
  const show = () => row.scrollIntoView({ block: 'nearest' });
  const growth = new ResizeObserver(() => {
    show();
    // WebKit undoes a scroll to content that it hasn't painted yet.
    requestAnimationFrame(show);
  });
  // On a page that covers the list, the owner may do anything.
  const owner = abortOnInput(row.closest('.stacked-view') ?? row.ownerDocument);
  owner.signal.addEventListener('abort', () => growth.disconnect());
  show();
  growth.observe(row.parentElement!);
  return () => owner.abort();
}
