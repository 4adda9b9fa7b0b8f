/** Values that the browser refused to store, as when cookies are blocked. They last until the page closes. */
const unkept = new Map<string, string>();

export function readPreference(key: string): string | null {
  try {
    return unkept.get(key) ?? localStorage.getItem(key);
  } catch {
    return null;
  }
}

/** False if the browser refuses to store the value. */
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
