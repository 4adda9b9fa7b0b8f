/** The fields in which records have a title. */
export const titleFields = ['title', 'name', 'label'];

export const noTitle = Object.fromEntries(titleFields.map((field) => [field, null]));

/** The title of a record or of its JSON. */
export const titleIn = (record: unknown): string | undefined =>
  titleFields.map((field) => Object(record)[field]).find((title) => title && typeof title === 'string');
