import type { Platform } from '../../src/model/site';
import { categories, type Group, isWithin, postCategories } from './groups';
import type { ShopPost } from './posts';
import { products, type ShopProduct } from './products';
import { vendors } from './vendors';

/** The platform and the address for which the shop answers. */
export interface Place {
  platform: Platform;
  /** The shop's address, without a slash at its end. */
  site: string;
}

/** The address of a picture or film. Drawn pictures are SVGs, and named without a file extension. */
export const pictureAt = (site: string, name: string) => `${site}/pictures/${name}${name.includes('.') ? '' : '.svg'}`;

const money = (amount: number) =>
  `<span class="amount"><bdi><span class="currency">&#36;</span>${amount.toFixed(2)}</bdi></span>`;

/** WooCommerce sends the regular price and the sale price, Odoo the price to pay and the regular price. */
const prices = ({ price, sale }: ShopProduct, platform: Platform) =>
  platform === 'odoo'
    ? { formated_price: money(sale ?? price), formatted_regular_price: sale !== undefined && money(price) }
    : { formated_price: money(price), formated_sales_price: sale === undefined ? '' : money(sale) };

export function productData(product: ShopProduct, { platform, site }: Place) {
  const id = 101 + products.indexOf(product);
  const vendor = vendors.find((it) => it.id === product.vendor)!;
  return {
    id,
    name: product.name,
    type: 'simple',
    status: 'publish',
    permalink: `${site}/product/${product.article}/`,
    sku: product.article.toUpperCase(),
    description: `<p>${product.text}</p>`,
    ...prices(product, platform),
    price: `${product.sale ?? product.price}`,
    regular_price: `${product.price}`,
    sale_price: product.sale ?? false,
    on_sale: product.sale !== undefined,
    stock_status: 'instock',
    average_rating: product.rating.toFixed(2),
    rating_count: product.reviews,
    categories: [product.category],
    images: [{ id, src: pictureAt(site, `products/${product.article}`), name: product.name, alt: product.name }],
    vendor: { id: vendor.id, name: vendor.name, icon: pictureAt(site, `vendors/${vendor.id}`) },
  };
}

/** Describes a category, brand or tag as sites send it. `album` is the album with its pictures, if it has any. */
export const groupData = ({ id, name, text = '', parent = 0 }: Group, count: number, site: string, album?: string) => ({
  id,
  name,
  description: text,
  parent,
  count,
  image: album ? pictureAt(site, `${album}/${id}`) : false,
});

export const categoryData = (site: string) =>
  categories.map((category) =>
    groupData(
      category,
      products.filter((product) => isWithin(product.category, category.id)).length,
      site,
      'categories',
    ),
  );

/** The shop's vendors; only those of certain types if `types` names any. */
export function vendorData(site: string, types = '') {
  const wanted = types.toLowerCase().split(/\s+/).filter(Boolean);
  const found = vendors.filter(({ type }) => wanted.length === 0 || wanted.includes(type));
  return found.map(({ id, name, text }) => {
    const sold = products.filter(({ vendor }) => vendor === id);
    const reviews = sold.reduce((sum, product) => sum + product.reviews, 0);
    const stars = sold.reduce((sum, { rating, reviews }) => sum + rating * reviews, 0);
    return {
      id,
      name,
      description: text,
      icon: pictureAt(site, `vendors/${id}`),
      banner: pictureAt(site, `shopfronts/${id}`),
      average_rating: Math.round((stars / reviews) * 10) / 10,
      rating_count: reviews,
      products_count: sold.length,
    };
  });
}

const html = (text: string[]) =>
  text
    .map((line) => (line.startsWith('- ') ? `<li>${line.slice(2)}</li>` : `<p>${line}</p>`))
    .join('\n')
    .replace(/<li>.*<\/li>/s, (entries) => `<ul>\n${entries}\n</ul>`);

const DAY = 86_400_000;

/** The date of a post. The newest post was written yesterday at nine, each older one six days earlier. */
const written = (index: number) =>
  new Date((Math.floor(Date.now() / DAY) - 1 - index * 6 + 9 / 24) * DAY).toISOString().slice(0, 19);

export const postData = (
  { title, excerpt, text, category, tag }: ShopPost,
  index: number,
  site: string,
  album: string,
) => ({
  id: index + 1,
  date: written(index),
  link: `${site}/${album}/${index + 1}/`,
  title: { rendered: title },
  excerpt: { rendered: `<p>${excerpt}</p>` },
  content: { rendered: html(text) },
  image: { id: index + 1, src: pictureAt(site, `${album}/${index + 1}`) },
  categories: [category],
  category_name: postCategories.find(({ id }) => id === category)?.name,
  tags: [tag],
});
