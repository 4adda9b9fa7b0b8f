const RETRY_AFTER = 30_000;
const asked = new Set<string>();

/**
 * Adds the style sheet that names a family's files, which the host brings. The browser then takes the file nearest to
 * the weight and slant of each text.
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
