const day = 24 * 60 * 60 * 1000;

/** The form of a block's sale end date: local time, as "2025-01-31T18:30:00.000", without a zone. */
export function localTimeText(time = new Date()): string {
  return new Date(time.getTime() - time.getTimezoneOffset() * 60_000).toISOString().slice(0, -1);
}

/** What a stored text means: an invalid date where it is none. */
export function timeFromText(date: string): Date {
  // A day without a time begins at midnight here, not in Greenwich.
  return new Date(/^\d{4}-\d\d-\d\d$/.test(date) ? `${date}T00:00` : date);
}

/** Whole seconds from now on: 0 up to a second after it has passed, then less. NaN for a text that is no date. */
export const secondsUntil = (date: string, now = Date.now()): number =>
  Math.trunc((timeFromText(date).getTime() - now) / 1000);

/** Gives a block of a ready-made design a sale that is still running: it ends in one to six days. */
export function randomSaleEndDate(block: { flashSale: boolean; saleEndDate: string }, now = Date.now()) {
  const days = 1 + Math.floor(Math.random() * 6);
  if (block.flashSale) block.saleEndDate = localTimeText(new Date(now + days * day));
}
