import { createContext, useContext } from 'react';
import { useAppModel } from '../../../app_context/useApp';
import type { Block } from '../../../model/block';
import type { Category } from '../../../model/storeData';
import { categoriesOf } from '../goodsOf';

/** Where looks are chosen, a few categories stand for whatever the shop has. */
export const SampleCategories = createContext<readonly Category[] | null>(null);

/** The categories, or brands, that a block shows. */
export function useCategories(block: Block): readonly Category[] {
  const samples = useContext(SampleCategories);
  const model = useAppModel();
  return samples ?? categoriesOf(block, model);
}
