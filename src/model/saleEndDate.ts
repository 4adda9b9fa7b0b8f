const day = 24 * 60 * 60 * 1000;

/** Writes a time as blocks store the end of a sale: local time without a zone, "2025-01-31T18:30:00.000". */
export function localTimeText(time = new Date()): string {
  return new Date(time.getTime() - time.getTimezoneOffset() * 60_000).toISOString().slice(0, -1);
}

/** Reads a stored date. Gives an invalid `Date` if the text is none. */
export function timeFromText(date: string): Date {
  // `Date` would take a day without a time as midnight in UTC, but local midnight is meant.
  return new Date(/^\d{4}-\d\d-\d\d$/.test(date) ? `${date}T00:00` : date);
}

/** Whole seconds until a stored date: negative after it, NaN if the text is no date. */
export const secondsUntil = (date: string): number => Math.trunc((timeFromText(date).getTime() - Date.now()) / 1000);

/** Lets the flash sale of a ready-made block end in one to six days, so that its countdown runs. */
export function randomSaleEndDate(block: { flashSale: boolean; saleEndDate: string }, now = Date.now()) {
  const days = 1 + Math.floor(Math.random() * 6);
  if (block.flashSale) block.saleEndDate = localTimeText(new Date(now + days * day));
}
