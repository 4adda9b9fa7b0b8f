import { createHash } from 'node:crypto';
import { filesOf } from './files';
import { type Answer, type Call, pageOf } from './operations';
import type { Shop } from './Shop';
import { pages, posts, tips } from './stock/posts';
import { products } from './stock/products';
import { pictureAt, postData } from './stock/storeData';

interface Entry {
  id: number;
  media_type?: string;
  /** A file that belongs to an unpublished post, so guests can't see it. */
  isOfDraft?: boolean;
  link: string;
  title: { rendered: string };
}

const plainPost = (id: number, title: string, link: string, rest: object = {}): Entry => ({
  id,
  link,
  title: { rendered: title },
  ...rest,
});

/** The smaller copies that WordPress makes of an uploaded picture. */
const copiesOf = (address: string) =>
  Object.fromEntries(
    Object.entries({ thumbnail: 150, medium: 300, large: 1024 }).map(([name, size]) => [
      name,
      { width: size, height: size, source_url: address.replace('.svg', `-${size}x${size}.svg`) },
    ]),
  );

/** The lists that WordPress's REST interface offers. */
const collections: Record<string, (site: string, shop: Shop) => Entry[]> = {
  posts: (site) => posts.map((post, index) => postData(post, index, site, 'posts')),
  tips: (site) => tips.map((tip, index) => postData(tip, index, site, 'tips')),
  pages: (site) =>
    pages.map(({ title, text }, index) =>
      plainPost(index + 1, title, `${site}/page/${index + 1}/`, { content: { rendered: `<p>${text}</p>` } }),
    ),
  product: (site) =>
    products.map(({ name, article }, index) => {
      const sizes = copiesOf(pictureAt(site, `products/${article}`));
      return plainPost(101 + index, name, `${site}/product/${article}/`, {
        _embedded: { 'wp:featuredmedia': [{ media_details: { sizes } }] },
      });
    }),
  media: (site, shop) =>
    filesOf(site, shop).map(({ id, name, file, address, isVideo }) =>
      plainPost(id, isVideo || name.startsWith('uploads/') ? file : name, address, {
        media_type: isVideo ? 'video' : 'image',
        source_url: address,
        media_details: address.endsWith('.svg') ? { sizes: copiesOf(address) } : {},
        isOfDraft: name.startsWith('products/'),
      }),
    ),
};

/** WordPress's token for a session, or undefined for a guest. It ends with the session. */
function nonceOf({ shop, cookies = '' }: Call): string | undefined {
  return shop.user(cookies) && createHash('sha256').update(cookies).digest('hex').slice(0, 10);
}

export function giveNonce(call: Call): Answer {
  const nonce = nonceOf(call);
  return nonce ? { body: Buffer.from(nonce) } : { status: 400, body: 0 };
}

const withFields = (entry: object, fields: unknown) =>
  fields === undefined
    ? entry
    : Object.fromEntries(Object.entries(entry).filter(([name]) => String(fields).split(',').includes(name)));

/** The words of a search. Like WordPress, this ignores single letters. */
const wordsIn = (search: unknown) =>
  String(search ?? '')
    .toLowerCase()
    .split(/\s+/)
    .filter((word) => word.length > 1);

/** A title as people type it in a search: with straight apostrophes. */
const typed = (title: string) => title.replaceAll('’', "'").toLowerCase();

/** One page of a WordPress list. Like WordPress, this refuses a page after the last one. */
export function restList(call: Call, collection: string): Answer {
  if (!Object.hasOwn(collections, collection)) {
    return { status: 404, body: { code: 'rest_no_route', message: 'No route was found.', data: { status: 404 } } };
  }
  const { values, site, nonce } = call;
  if (nonce !== undefined && nonce !== nonceOf(call)) {
    return {
      status: 403,
      body: { code: 'rest_cookie_invalid_nonce', message: 'Cookie check failed', data: { status: 403 } },
    };
  }
  const words = wordsIn(values.search);
  if (values.orderby === 'relevance' && !values.search) {
    const message = 'You need to define a search term to order by relevance.';
    return { status: 400, body: { code: 'rest_no_search_term_defined', message, data: { status: 400 } } };
  }
  const wanted = values.include === undefined ? null : String(values.include).split(',');
  const found = collections[collection]!(site, call.shop).filter(
    ({ id, title, media_type }) =>
      words.every((word) => typed(title.rendered).includes(word)) &&
      (!wanted || wanted.includes(String(id))) &&
      (values.media_type ?? media_type) === media_type,
  );
  const last = Math.max(1, Math.ceil(found.length / Number(values.per_page ?? 10)));
  if (Number(values.page ?? 1) > last) {
    const message = 'The page number requested is larger than the number of pages available.';
    return { status: 400, body: { code: 'rest_post_invalid_page_number', message, data: { status: 400 } } };
  }
  return {
    // Guests don't get the files of unpublished posts, but WordPress counts these files nevertheless.
    body: pageOf(found, call, 10)
      .filter(({ isOfDraft }) => nonce || !isOfDraft)
      .map(({ isOfDraft: _unsaid, ...entry }) => withFields(entry, values._fields)),
    headers: { 'x-wp-total': `${found.length}`, 'x-wp-totalpages': `${last}` },
  };
}
