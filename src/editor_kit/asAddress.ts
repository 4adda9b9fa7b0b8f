/** For fields with an address: it is typed as it is, and mostly replaced by another one, not changed. */
export const asAddress = { isVerbatim: true, isSampleText: () => true } as const;
