/** The new link's name becomes the item's title, unless the owner has typed one. */
export const titleForLink = (title: string, before: string, next: string) =>
  ['', 'New', before].includes(title) ? next : title;
