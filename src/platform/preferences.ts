/** Values that the browser refused to store, as when cookies are blocked. They last until the page closes. */
const unkept = new Map<string, string>();

export function readPreference(key: string): string | null {
  try {
    return unkept.get(key) ?? localStorage.getItem(key);
  } catch {
    return null;
  }
}

/** For a value that each window keeps for itself. A new window begins with the last one. */
export function readWindowPreference(key: string): string | null {
  try {
    return sessionStorage.getItem(key) ?? readPreference(key);
  } catch {
    return readPreference(key);
  }
}

export function writeWindowPreference(key: string, value: string) {
  writePreference(key, value);
  try {
    sessionStorage.setItem(key, value);
  } catch {}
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
