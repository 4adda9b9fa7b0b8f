/** What the browser refused to keep, as where cookies are blocked. It lasts until the page closes. */
const unkept = new Map<string, string>();

/** Small texts that this browser keeps, each under exactly its key. */
export function readPreference(key: string): string | null {
  try {
    return unkept.get(key) ?? localStorage.getItem(key);
  } catch {
    return null;
  }
}

/** False where the browser refuses. */
export function writePreference(key: string, value: string): boolean {
  try {
    localStorage.setItem(key, value);
    unkept.delete(key);
    return true;
  } catch {
    unkept.set(key, value);
    return false;
  }
}
