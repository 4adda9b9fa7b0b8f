/** Small texts that this browser keeps, each under exactly its key. */
export const readPreference = (key: string): string | null => localStorage.getItem(key);
export const writePreference = (key: string, value: string) => localStorage.setItem(key, value);
