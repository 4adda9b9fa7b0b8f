const RETRY_AFTER = 30_000;
const asked = new Set<string>();

/**
 * Adds the host's style sheet for a font family. The browser then fetches only the weights and slants that texts use.
 */
export function fetchFont(family: string) {
  if (asked.has(family) || typeof document === 'undefined') return;
  asked.add(family);
  const sheet = document.createElement('link');
  sheet.rel = 'stylesheet';
  sheet.href = `/fonts/${encodeURIComponent(family)}`;
  sheet.onerror = () => {
    sheet.remove();
    setTimeout(() => asked.delete(family), RETRY_AFTER);
  };
  document.head.append(sheet);
}
