import { useAppModel } from '../../../app_context/useApp';
import type { Block } from '../../../model/block';

/** The shop's categories, or brands, that lie directly under the one that the block leads to. */
export function useCategories({ blockType, linkId }: Block) {
  const { brands, categories } = useAppModel().bootstrap;
  return (blockType?.startsWith('brand') ? brands : categories).filter(({ parent }) => parent === linkId);
}
