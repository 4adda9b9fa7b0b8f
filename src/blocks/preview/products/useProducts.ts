import { useAppModel } from '../../../app_context/useApp';
import type { Block } from '../../../model/block';

/** The products that the site sent for the block, else what is new in the shop. */
export function useProducts({ products }: Block) {
  const { recentProducts } = useAppModel().bootstrap;
  return products.length > 0 ? products : recentProducts;
}
