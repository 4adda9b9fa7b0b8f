import { createContext, type ReactNode, useContext, useState } from 'react';
import type { Block } from '../../../model/block';
import { randomSaleEndDate, secondsUntil } from '../../../model/saleEndDate';

const NewEnd = createContext<string | null>(null);

/**
 * Shows sales in ready-made designs as running, even if their stored end has passed: a design gets new dates once the
 * owner uses it. Nothing is stored here.
 */
export function RunningSales({ children }: { children: ReactNode }) {
  const [{ saleEndDate }] = useState(() => {
    const sale = { flashSale: true, saleEndDate: '' };
    randomSaleEndDate(sale);
    return sale;
  });
  return <NewEnd value={saleEndDate}>{children}</NewEnd>;
}

/** The seconds until a block's sale ends: negative afterwards, and NaN if the stored date can't be read. */
export function useSecondsLeft({ saleEndDate }: Block): number {
  const newEnd = useContext(NewEnd);
  const left = secondsUntil(saleEndDate);
  return newEnd === null || left >= 0 ? left : secondsUntil(newEnd);
}

export function useIsSaleOn(block: Block): boolean {
  const left = useSecondsLeft(block);
  return block.flashSale && left >= 0;
}
