/** Removes quotation marks from a search, since phones type curly ones where the text to find has straight ones. */
export const searchWords = (text: string): string => text.replace(/\p{Quotation_Mark}/gu, ' ').trim();
