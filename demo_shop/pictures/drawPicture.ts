/*
 * Maps a picture name such as `banners/slow-mornings` to the function that draws it, and runs that
 * function on request. The albums are built when the module loads, from the stock lists and the
 * two banner lists; each entry holds a closure, so building them draws nothing. Posts and tips are
 * keyed by position, starting at 1, so reordering those lists changes which picture a name gives.
 */
import { brands, categories } from '../stock/groups';
import { posts, type ShopPost, tips } from '../stock/posts';
import { products } from '../stock/products';
import { vendors } from '../stock/vendors';
import { banners } from './banners';
import { type Banner, drawBanner } from './drawBanner';
import { posters } from './posters';
import { logo, portrait, stillLife, wordmark } from './scenes';

const pale = ['#f2dccb', '#d8e4dc', '#f4e7c8', '#dbe3ec', '#ecd9dc', '#e6e0d2'];
const deep = ['#e0a583', '#8fb3a2', '#e5bf72', '#8fa9c4', '#cf94a0', '#b3a383'];
/**
 * Wraps round, so with six tones index 6 gets the first again. The index must be a whole number
 * from 0 up, since the `!` would hide an undefined tone from the type checks.
 */
const toneOf = (tones: string[], index: number) => tones[index % tones.length]!;

const scene = ({ picture: [wall, ground, ...articles] }: ShopPost) => stillLife(wall, ground, articles);

export type BannerName = keyof typeof banners | keyof typeof posters;

/** Functions that draw the shop's pictures, in albums. Each picture is called by the name or id of what it shows. */
const albums: Record<string, Record<string, () => string>> = {
  products: Object.fromEntries(
    products.map(({ article }, index) => [article, () => portrait(article, toneOf(pale, index))]),
  ),
  banners: Object.fromEntries(
    Object.entries({ ...banners, ...posters }).map(([name, banner]: [string, Banner]) => [
      name,
      () => drawBanner(banner),
    ]),
  ),
  categories: Object.fromEntries(categories.map(({ id, article }) => [id, () => portrait(article, toneOf(deep, id))])),
  brands: Object.fromEntries(brands.map(({ id, name, article }) => [id, () => logo(name, article)])),
  vendors: Object.fromEntries(vendors.map(({ id, article }) => [id, () => portrait(article, toneOf(deep, id))])),
  shopfronts: Object.fromEntries(
    vendors.map(({ id, article }) => [id, () => stillLife(toneOf(pale, id), toneOf(deep, id), [article])]),
  ),
  posts: Object.fromEntries(posts.map((post, index) => [index + 1, () => scene(post)])),
  tips: Object.fromEntries(tips.map((tip, index) => [index + 1, () => scene(tip)])),
  logos: {
    light: () => wordmark('Demo Shop', 'mushroom-lamp', '#3a3542', '#fdf6ec'),
    dark: () => wordmark('Demo Shop', 'mushroom-lamp', '#f7efe4', '#3a3542'),
  },
};

/** The names of all pictures, with their albums: `banners/slow-mornings`. */
export const pictureNames = Object.entries(albums).flatMap(([album, pictures]) =>
  Object.keys(pictures).map((name) => `${album}/${name}`),
);

export function drawPicture(name: string): string | undefined {
  const [album = '', title = ''] = name.split('/');
  // Checking for own keys keeps names such as `constructor` from reaching what objects inherit. An
  // unknown album or title gives undefined.
  return Object.hasOwn(albums, album) && Object.hasOwn(albums[album]!, title) ? albums[album]![title]!() : undefined;
}
