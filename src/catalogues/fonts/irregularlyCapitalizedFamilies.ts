import names from './irregularlyCapitalizedFamilies.txt?raw';

/** Font names that aren't written with one capital at the beginning of each word: "DM Sans", "Over the Rainbow". */
export const irregularlyCapitalizedFamilies: readonly string[] = names.trimEnd().split('\n');
