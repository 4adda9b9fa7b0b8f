import { startingDesign } from './design/startingDesign';
import { filesOf } from './files';
import { type Shop, type UserName, users } from './Shop';
import { hasTag, MAX_SHOWN, withStock } from './stock/collections';
import { brands, type Group, isWithin, postCategories, postTags, tags } from './stock/groups';
import { pages, posts, type ShopPost } from './stock/posts';
import { products, type ShopProduct } from './stock/products';
import { categoryData, groupData, type Place, pictureAt, postData, productData, vendorData } from './stock/storeData';

export interface Call extends Place {
  shop: Shop;
  /** The parameters in the request's address and body. */
  values: Record<string, unknown>;
  cookies?: string;
  /** WordPress's token against forged requests. Its lists treat even a logged-in user without the token as a guest. */
  nonce?: string;
  /** The password of all accounts. */
  password: string;
}

export interface Answer {
  status?: number;
  /** The answer's body: a `Buffer` is sent as it is, anything else as JSON. */
  body: unknown;
  headers?: Record<string, string>;
}

const refused = (status: number, code: string, message: string): Answer => ({
  status,
  body: { success: false, data: [{ code, message }] },
});

const textOf = ({ values }: Call, name: string) => String(values[name] ?? '');

const person = (name: UserName) => ({ ...users[name], username: name });

/** The value of an option until the owner saves another one. */
function initialValue({ site }: Call, key: string): unknown {
  if (!Object.hasOwn(startingDesign, key)) return undefined;
  const design = startingDesign[key]!((picture) => pictureAt(site, picture));
  // Turns records into plain JSON, so that `withStock` can add products to their blocks.
  return JSON.parse(JSON.stringify(design));
}

/** The id of the vendor whose app a request concerns; empty for the shop's own app. */
function designedVendor(call: Call): string {
  const { shop, platform, cookies } = call;
  const vendor = String(users.vendor.id);
  // For Odoo, saves are sent without a session, so the request itself names the vendor.
  const isVendor = platform === 'odoo' ? textOf(call, 'vendor') === vendor : shop.user(cookies) === 'vendor';
  return isVendor ? vendor : textOf(call, 'vendor_app');
}

function saved(call: Call, key: string): unknown {
  const value = call.shop.option(key, call.site, designedVendor(call));
  return value === undefined ? initialValue(call, key) : value;
}

const savedList = <Entry>(call: Call, key: string) => {
  const value = saved(call, key);
  return (Array.isArray(value) ? value : []) as Entry[];
};

type BlockPage = { id?: number; blocks?: object[] };

const withStockInBlocks = (page: BlockPage, place: Place) =>
  page.blocks ? { ...page, blocks: page.blocks.map((block) => withStock(block, place)) } : page;

/**
 * One page as it was last saved. Until then it has its first blocks, and its title comes from the saved list of pages.
 * As in real shops, a page outlasts its entry in that list, so that a deletion can be undone.
 */
function onePage(call: Call, list: string, alone: string): Answer {
  const id = textOf(call, 'id');
  const isAsked = (it: BlockPage) => String(it.id) === id;
  const listed = savedList<BlockPage>(call, list).find(isAsked);
  const first = (initialValue(call, list) as BlockPage[]).find(isAsked);
  const page = saved(call, alone + id) ?? ((first || listed) && { ...first, ...listed });
  return page
    ? { body: withStockInBlocks(page as BlockPage, call) }
    : refused(404, 'no_page', 'There is no such page.');
}

const productGroups = (
  site: string,
  groups: Group[],
  isIn: (product: ShopProduct, id: number) => boolean,
  album?: string,
) => groups.map((group) => groupData(group, products.filter((product) => isIn(product, group.id)).length, site, album));

const postGroups = (site: string, groups: Group[], kind: keyof ShopPost, album?: string) =>
  groups.map((group) => groupData(group, posts.filter((post) => post[kind] === group.id).length, site, album));

const taxonomies: Record<string, (site: string) => object[]> = {
  product_cat: categoryData,
  product_tag: (site) => productGroups(site, tags, hasTag),
  category: (site) => postGroups(site, postCategories, 'category'),
  post_tag: (site) => postGroups(site, postTags, 'tag'),
};

/**
 * The shop's data that is sent along with the design. A blog sells nothing, so it has only the categories of its posts.
 */
const goodsFor = (call: Call) =>
  call.platform === 'wordPressBlog'
    ? { categories: postGroups(call.site, postCategories, 'category', 'categories') }
    : {
        recentProducts: products.slice(0, MAX_SHOWN).map((product) => productData(product, call)),
        categories: categoryData(call.site),
        brands: productGroups(call.site, brands, ({ brand }, id) => isWithin(brand, id), 'brands'),
        stores: vendorData(call.site),
      };

function designDetails(call: Call) {
  const { shop, platform, site, cookies } = call;
  const user = shop.user(cookies);
  const blocks = savedList<{ blockType?: string }>(call, 'lumeno_blocks').filter(
    ({ blockType }) => platform !== 'wordPressBlog' || !/^(product|store|brand)/.test(blockType ?? ''),
  );
  return {
    lumeno_blocks: blocks.map((block) => withStock(block, call)),
    lumeno_settings: saved(call, 'lumeno_settings'),
    lumeno_theme: saved(call, 'lumeno_theme'),
    firebaseSettings: saved(call, platform === 'opencart' ? 'lumeno_firebase' : 'qvx_firebase') ?? '',
    ...goodsFor(call),
    posts: posts.slice(0, MAX_SHOWN).map((post, index) => postData(post, index, site, 'posts')),
    informations: pages.map(({ title }, index) => ({
      id: `${index + 1}`,
      title,
      href: `${site}/information/${index + 1}`,
    })),
    user: user ? person(user) : '',
  };
}

async function logIn(call: Call): Promise<Answer> {
  const name = textOf(call, 'username');
  if (!Object.hasOwn(users, name) || textOf(call, 'password') !== call.password) {
    return refused(400, 'incorrect_password', '<strong>Error:</strong> The username or the password is wrong.');
  }
  const cookie = await call.shop.logIn(name as UserName);
  return { body: person(name as UserName), headers: { 'set-cookie': cookie } };
}

async function saveOptions(call: Call): Promise<Answer> {
  const { shop, platform, site, values, cookies } = call;
  // For Odoo, saves are sent without a session, so they count as the owner's.
  const user = platform === 'odoo' ? 'demo' : shop.user(cookies);
  if (!user || user === 'customer') return refused(403, 'forbidden', 'You are not allowed to change the design.');
  const key = textOf(call, 'option');
  if (!key) return refused(400, 'no_option', 'There is nothing to save.');
  await shop.save(key, values.data, site, designedVendor(call));
  return { body: { success: true } };
}

/** One page of a list: the first one, unless the request asks for another. */
export const pageOf = <Entry>(entries: Entry[], call: Call, usual: number): Entry[] => {
  const size = Number(call.values.per_page ?? usual);
  const page = Number(call.values.page ?? 1);
  return entries.slice((page - 1) * size, page * size);
};

/** The content of a folder on the server: first its folders, then its pictures and films. */
function imageFiles(call: Call) {
  const directory = textOf(call, 'directory');
  const inside = directory && `${directory}/`;
  const files = filesOf(call.site, call.shop).filter(({ folder }) => `${folder}/`.startsWith(inside));
  const folders = new Set(files.map(({ folder }) => folder.slice(inside.length).split('/')[0]!).filter(Boolean));
  const entries = [
    ...[...folders].map((name) => ({ thumb: '', name, type: 'directory', path: inside + name, href: inside + name })),
    ...files
      .filter(({ folder }) => folder === directory)
      .map(({ file, address, isVideo }) => ({
        thumb: isVideo ? '' : address,
        name: file,
        type: 'image',
        path: inside + file,
        href: address.slice(call.site.length + 1),
      })),
  ];
  const wanted = textOf(call, 'filter_name').toLowerCase();
  const found = entries.filter(({ name }) => name.toLowerCase().includes(wanted));
  return { images: pageOf(found, call, 20), directory, total: found.length, page: Number(call.values.page ?? 1) };
}

const orderStatuses = {
  'wc-pending': 'Pending payment',
  'wc-processing': 'Processing',
  'wc-on-hold': 'On hold',
  'wc-completed': 'Completed',
  'wc-cancelled': 'Cancelled',
  'wc-refunded': 'Refunded',
  'wc-failed': 'Failed',
};

/** The first shop is called "Demo Shop", the one at `/demo-shop-tea` is called "Demo Shop tea". */
const shopName = (site: string) => `Demo Shop ${/demo-shop-([\w-]+)$/.exec(site)?.[1] ?? ''}`.trim();

/** The operations of the shop's plug-in, by the name at the end of a request's address. */
export const operations: Record<string, (call: Call) => Answer | Promise<Answer>> = {
  site_details: ({ site }) => ({
    body: { name: shopName(site), description: 'Forty things for a calm home', url: site, home: site },
  }),
  login: logIn,
  logout: async ({ shop, cookies }) => ({
    body: { success: true },
    headers: { 'set-cookie': await shop.logOut(cookies) },
  }),
  design_app_details: (call) => ({ body: designDetails(call) }),
  save_options: saveOptions,
  pages: (call) => ({ body: savedList(call, 'qvx_pages') }),
  page: (call) => onePage(call, 'qvx_pages', 'QVXPAGE'),
  groups: (call) => ({ body: savedList(call, 'qvx_groups') }),
  group: (call) => onePage(call, 'qvx_groups', 'QVXGROUP'),
  myblocks: (call) => ({
    body: savedList<BlockPage>(call, 'qvx_my_blocks').map((template) => withStockInBlocks(template, call)),
  }),
  order_statuses: () => ({ body: Object.entries(orderStatuses).map(([key, value]) => ({ key, value })) }),
  vendors: (call) => ({ body: pageOf(vendorData(call.site), call, 10) }),
  image_files: (call) => ({ body: imageFiles(call) }),
  taxonomy: (call) => {
    const taxonomy = textOf(call, 'taxonomy') || 'product_cat';
    return Object.hasOwn(taxonomies, taxonomy)
      ? { body: taxonomies[taxonomy]!(call.site) }
      : refused(400, 'invalid_taxonomy', 'Invalid taxonomy.');
  },
  qvx_options: (call) => ({ body: saved(call, textOf(call, 'key')) ?? {} }),
};
