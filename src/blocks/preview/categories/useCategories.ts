import { useAppModel } from '../../../app_context/useApp';
import type { Block } from '../../../model/block';
import { categoriesOf } from '../goodsOf';

/** The categories, or brands, that a block shows. */
export const useCategories = (block: Block) => categoriesOf(block, useAppModel());
