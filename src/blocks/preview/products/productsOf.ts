import type { AppModel } from '../../../model/AppModel';
import type { Block } from '../../../model/block';

/** The products that the site sent for the block, else what is new in the shop. */
export const productsOf = ({ products }: Block, { bootstrap }: AppModel) =>
  products.length > 0 ? products : bootstrap.recentProducts;
