const names = new WeakMap<object, string>();
let count = 0;

function nameOf(item: unknown): string {
  if (typeof item !== 'object' || item === null) return String(item);
  if (!names.has(item)) names.set(item, `object ${++count}`);
  return names.get(item)!;
}

/** React keys that stay with their entries when the list is reordered. */
export function itemKeys(items: readonly unknown[]): string[] {
  const seen = new Map<string, number>();
  return items.map((item) => {
    const name = nameOf(item);
    const earlier = seen.get(name) ?? 0;
    seen.set(name, earlier + 1);
    return earlier === 0 ? name : `${name}, ${earlier}`;
  });
}
