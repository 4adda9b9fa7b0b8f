import { filesOf } from './files';
import { type Answer, type Call, pageOf } from './operations';
import type { Shop } from './Shop';
import { pages, posts, tips } from './stock/posts';
import { products } from './stock/products';
import { postData } from './stock/storeData';

interface Entry {
  id: number;
  media_type?: string;
  link: string;
  title: { rendered: string };
}

const plainPost = (id: number, title: string, link: string, rest: object = {}): Entry => ({
  id,
  link,
  title: { rendered: title },
  ...rest,
});

/** The lists of the WordPress site behind the shop. */
const collections: Record<string, (site: string, shop: Shop) => Entry[]> = {
  posts: (site) => posts.map((post, index) => postData(post, index, site, 'posts')),
  tips: (site) => tips.map((tip, index) => postData(tip, index, site, 'tips')),
  pages: (site) =>
    pages.map(({ title, text }, index) =>
      plainPost(index + 1, title, `${site}/page/${index + 1}/`, { content: { rendered: `<p>${text}</p>` } }),
    ),
  product: (site) =>
    products.map(({ name, article }, index) => plainPost(101 + index, name, `${site}/product/${article}/`)),
  media: (site, shop) =>
    filesOf(site, shop).map(({ id, name, file, address, isFilm }) =>
      plainPost(id, isFilm || name.startsWith('uploads/') ? file : name, address, {
        media_type: isFilm ? 'video' : 'image',
        source_url: address,
      }),
    ),
};

/** One page of a list, and WordPress's refusal after the last one. */
export function restList(call: Call, collection: string): Answer {
  if (!Object.hasOwn(collections, collection)) {
    return { status: 404, body: { code: 'rest_no_route', message: 'No route was found.', data: { status: 404 } } };
  }
  const { values, site } = call;
  const search = String(values.search ?? '').toLowerCase();
  const wanted = values.include === undefined ? null : String(values.include).split(',');
  const found = collections[collection]!(site, call.shop).filter(
    ({ id, title, media_type }) =>
      title.rendered.toLowerCase().includes(search) &&
      (!wanted || wanted.includes(String(id))) &&
      (values.media_type ?? media_type) === media_type,
  );
  const last = Math.max(1, Math.ceil(found.length / Number(values.per_page ?? 10)));
  if (Number(values.page ?? 1) > last) {
    const message = 'The page number requested is larger than the number of pages available.';
    return { status: 400, body: { code: 'rest_post_invalid_page_number', message, data: { status: 400 } } };
  }
  return {
    body: pageOf(found, call, 10),
    headers: { 'x-wp-total': `${found.length}`, 'x-wp-totalpages': `${last}` },
  };
}
