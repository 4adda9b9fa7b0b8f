import { createContext, type ReactNode, useContext, useState } from 'react';
import type { Block } from '../../../model/block';
import { randomSaleEndDate, secondsUntil } from '../../../model/saleEndDate';

const NewEnd = createContext<string | null>(null);

/**
 * Around blocks of a ready-made design: a sale that was over long ago is still running here, as it will be once the
 * design is used. Nothing of it is stored.
 */
export function RunningSales({ children }: { children: ReactNode }) {
  const [{ saleEndDate }] = useState(() => {
    const sale = { flashSale: true, saleEndDate: '' };
    randomSaleEndDate(sale);
    return sale;
  });
  return <NewEnd value={saleEndDate}>{children}</NewEnd>;
}

/** Until a block's sale ends: 0 up to a second after that, then less. NaN for an end that can't be read. */
export function useSecondsLeft({ saleEndDate }: Block): number {
  const newEnd = useContext(NewEnd);
  const left = secondsUntil(saleEndDate);
  return newEnd === null || left >= 0 ? left : secondsUntil(newEnd);
}

export function useIsSaleOn(block: Block): boolean {
  const left = useSecondsLeft(block);
  return block.flashSale && left >= 0;
}
