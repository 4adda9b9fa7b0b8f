const day = 24 * 60 * 60 * 1000;

/** The form of a block's sale end date: local time, as "2025-01-31T18:30:00.000", without a zone. */
export function localTimeText(time = new Date()): string {
  return new Date(time.getTime() - time.getTimezoneOffset() * 60_000).toISOString().slice(0, -1);
}

/** Gives a block of a ready-made design a sale that is still running: it ends in one to six days. */
export function randomSaleEndDate(block: { flashSale: boolean; saleEndDate: string }, now = Date.now()) {
  const days = 1 + Math.floor(Math.random() * 6);
  if (block.flashSale) block.saleEndDate = localTimeText(new Date(now + days * day));
}
