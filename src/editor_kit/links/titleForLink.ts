/**
 * Gives an item the name of its new link as a title, unless the owner has typed one. An empty title, "New" and the name
 * of the previous link don't count as typed.
 */
export const titleForLink = (title: string, before: string, next: string) =>
  ['', 'New', before].includes(title) ? next : title;
