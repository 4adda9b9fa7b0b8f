/** What the owner has typed stays; a title that is empty, a sample or the name of the link before follows the link. */
export const titleForLink = (title: string, before: string, next: string) =>
  ['', 'New', before].includes(title) ? next : title;
