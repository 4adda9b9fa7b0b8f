import names from './unevenFamilies.txt?raw';

/** Those whose words don't all have one capital, at their beginning: "DM Sans", "Over the Rainbow". */
export const unevenFamilies: readonly string[] = names.trimEnd().split('\n');
