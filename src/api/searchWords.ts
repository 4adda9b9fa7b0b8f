/** What a search goes by: phones type curly quotation marks where the text that is looked for has straight ones. */
export const searchWords = (text: string): string => text.replace(/\p{Quotation_Mark}/gu, ' ').trim();
