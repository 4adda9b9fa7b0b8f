/** Splits a name as a program writes it into capitalised words: "open_sans" and "OpenSans" are "Open Sans". */
export function toTitleCase(name: string): string {
  const words = name === name.toUpperCase() ? name : name.replace(/[A-Z]/g, ' $&');
  return words
    .split(/[ ./_\\-]+/)
    .filter(Boolean)
    .map((word) => word.slice(0, 1).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');
}
