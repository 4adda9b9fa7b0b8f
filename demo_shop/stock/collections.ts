import { isWithin } from './groups';
import { posts } from './posts';
import { products, type ShopProduct } from './products';
import { type Place, postData, productData, vendorData } from './storeData';

const inOrderOf = (value: (product: ShopProduct) => number) =>
  products.toSorted((one, other) => value(other) - value(one));

/** Most tags stand with the product, but "Offers" and "Under $20" follow from its price. */
export const hasTag = ({ tags = [], price, sale }: ShopProduct, id: number): boolean =>
  tags.includes(id) || (id === 5 && sale !== undefined) || (id === 6 && (sale ?? price) < 20);

/** Chooses the products that a block shows, by the type of its link. */
const collections: Record<string, (id: number) => ShopProduct[]> = {
  product_cat: (id) => products.filter(({ category }) => isWithin(category, id)),
  product_tag: (id) => products.filter((product) => hasTag(product, id)),
  onSale: () => products.filter(({ sale }) => sale !== undefined),
  featured: () => inOrderOf(({ rating }) => rating),
  newArrivals: () => products,
  bestSelling: () => inOrderOf(({ reviews }) => reviews),
  wishList: () => products.filter((_product, index) => index % 9 === 2),
};

const postSelections: Record<string, (id: number) => typeof posts> = {
  category: (id) => posts.filter(({ category }) => category === id),
  post_tag: (id) => posts.filter(({ tag }) => tag === id),
};

/** The most products or posts that a block shows, and that are sent along with every design. */
export const MAX_SHOWN = 12;

interface StoredBlock {
  blockType?: unknown;
  linkType?: unknown;
  linkId?: unknown;
  storeType?: unknown;
}

/** Adds to a stored block the products, vendors or posts that it shows. */
export function withStock(block: StoredBlock, place: Place): object {
  const type = String(block.blockType);
  const [link, id] = [String(block.linkType), Number(block.linkId)];
  if (type.startsWith('product')) {
    const chosen = Object.hasOwn(collections, link) ? collections[link]!(id) : products;
    return { ...block, products: chosen.slice(0, MAX_SHOWN).map((product) => productData(product, place)) };
  }
  if (type.startsWith('store')) return { ...block, stores: vendorData(place.site, String(block.storeType ?? '')) };
  if (type.startsWith('post')) {
    const chosen = Object.hasOwn(postSelections, link) ? postSelections[link]!(id) : posts;
    const shown = chosen.map((post) => postData(post, posts.indexOf(post), place.site, 'posts'));
    return { ...block, posts: shown.slice(0, MAX_SHOWN) };
  }
  return block;
}
