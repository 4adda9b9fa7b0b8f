import type { App } from '../../api/App';
import { dedupeRequest } from '../../api/dedupeRequest';
import { Loader, wholeList } from '../../api/Loader';
import { loadDocument } from '../../api/loadDocument';
import { siteLists } from '../../api/siteLists';
import type { EditorIconName } from '../../catalogues/icons/editorIcons';
import type { AppModel } from '../../model/AppModel';
import { currentSite } from '../../model/currentSite';
import type { DocumentKind } from '../../model/documents/DocumentKind';
import { documentKinds } from '../../model/documents/documentKinds';
import { blocksIn } from '../../model/goods';
import { type MediaItem, mediaItem } from '../../model/mediaListing';
import { isUnread } from '../../model/record';
import { wordPressPlatforms } from '../../model/site';
import { type Category, type InfoLink, type Post, post, type Store } from '../../model/storeData';
import type { BlockTemplate } from '../../model/templates';
import { isWebAddress } from '../../platform/isWebAddress';
import { contains } from './contains';
import type { PickerKind } from './PickerKind';

export const hasWordPress = () => wordPressPlatforms.includes(currentSite.site.type);

type WordPressPath = Parameters<ReturnType<typeof siteLists>['wordPress']>[0];
const wordPress = (path: WordPressPath, label: string, icon: EditorIconName) =>
  ({
    label,
    load: (app, id) => siteLists(app).wordPress(path, { include: id }),
    search: 'site',
    idOf: ({ id }) => String(id),
    titleOf: ({ title }) => title,
    detailOf: ({ excerpt }) => excerpt,
    pictureOf: ({ image }) => image,
    icon,
  }) satisfies PickerKind<Post>;

export const posts: PickerKind<Post> = wordPress('posts', 'Posts', 'article_outlined');

/** Lists each product once, though several blocks may show it. */
function productsInDesign({ shopData, design }: AppModel, wanted?: string): readonly Post[] {
  const shown = [...shopData.recentProducts, ...blocksIn(design.homePage.content).flatMap(({ products }) => products)];
  const found = wanted ? shown.filter(({ id }) => String(id) === wanted) : shown;
  return [...new Map(found.map((product) => [product.id, product])).values()].map(({ id, name, images }) =>
    post.make({ id, title: name ?? '', image: images[0]?.src ?? '' }),
  );
}

const listedProducts = wordPress('product', 'Products', 'shopping_bag_outlined');
/** All products of the shop if WordPress lists them, otherwise those that came with the design. */
export const products: PickerKind<Post> = {
  ...listedProducts,
  held: productsInDesign,
  get scope() {
    return hasWordPress() ? undefined : 'the newest products';
  },
  load(app, id) {
    if (hasWordPress()) return listedProducts.load(app, id);
    const load = async (_page: number, search: string) => {
      if (id) throw new Error('This shop can’t be asked for a product.');
      return { items: productsInDesign(app.model).filter(({ title }) => contains(title, search)) };
    };
    return new Loader({ load, fullPage: Number.POSITIVE_INFINITY });
  },
};
export const wordPressPages: PickerKind<Post> = wordPress('pages', 'Pages', 'text_snippet_outlined');
/** Pages that the app shows in a web view. Links to them store the address, not the id. */
export const webPages: PickerKind<Post> = {
  ...wordPressPages,
  load: (app) => wordPressPages.load(app),
  idOf: ({ link }) => link,
};

/** The shop's media library in WordPress. */
export const uploadPage = () => `${currentSite.url}/wp-admin/upload.php`;

const fileNameOf = (address: string) => address.split('/').at(-1);

/** The pictures or videos that were uploaded to WordPress, newest first. */
const uploads = (media_type: 'image' | 'video', label: string): PickerKind<Post> => ({
  ...wordPress('media', label, 'image'),
  // Sorted by date, WordPress lists some files that were uploaded together twice, and others never.
  load: (app) => siteLists(app).wordPress('media', { media_type, orderby: 'id' }),
  idOf: ({ source_url }) => source_url,
  pictureOf: ({ small_copy, source_url }) => small_copy || source_url,
  isGrid: true,
  fromAddress: (source_url) => post.make({ source_url, title: fileNameOf(source_url) }),
  beginsWithCurrent: true,
  uploadPage,
});
export const media = uploads('image', 'Media');
export const uploadedVideos = uploads('video', 'Videos');

/** The pictures and subfolders in a folder of an OpenCart site. */
export const serverImages = (folder = ''): PickerKind<MediaItem> => ({
  label: folder || 'Images',
  load: (app) => siteLists(app).images(folder),
  search: 'site',
  scope: folder,
  idOf: (image) => addressOf(image) ?? image.name,
  titleOf: ({ name }) => name,
  pictureOf: ({ thumb }) => thumb,
  isGrid: true,
  fromAddress: (href) => mediaItem.make({ href, thumb: href, name: fileNameOf(href) }),
  beginsWithCurrent: folder === '',
  inside: ({ type, name }) => (type === 'directory' ? serverImages(folder ? `${folder}/${name}` : name) : undefined),
});

/** OpenCart gives the addresses of its pictures relative to the site. Typed addresses are complete. */
export function addressOf({ href }: MediaItem): string | undefined {
  if (!href) return undefined;
  return isWebAddress(href) ? href : `${currentSite.url}/${href}`;
}

export const terms = (taxonomy: 'category' | 'post_tag' | 'product_tag', label: string): PickerKind<Category> => ({
  label,
  load: (app) => siteLists(app).terms(taxonomy),
  search: 'here',
  idOf: ({ id }) => String(id),
  titleOf: ({ name }) => name,
});

/** A list that is also edited in this application. Unsaved additions and deletions count, too. */
const edited = <Entry extends object, Item>(
  document: DocumentKind<Entry[]>,
  itemOf: (entry: Entry, place: number) => Item,
) => {
  const held = ({ design }: AppModel): readonly Item[] =>
    design.document(document).content.flatMap((entry, place) => (isUnread(entry) ? [] : [itemOf(entry, place)]));
  const load = (app: App) =>
    wholeList(async () => {
      const list = app.model.design.document(document);
      // Whoever misses an entry here may add it on another device, and then looks again.
      await dedupeRequest(app, document.option, () => loadDocument(app, list), 5_000);
      return held(app.model);
    });
  return { held, load };
};

const designed = <Page extends { id: number; title: string; description: string }>(
  label: string,
  document: DocumentKind<Page[]>,
) =>
  ({
    ...edited(document, (page) => page),
    label,
    search: 'here',
    idOf: ({ id }) => String(id),
    titleOf: ({ title }) => title,
    detailOf: ({ description }) => description,
    acceptLabel: 'DONE',
    countsOnBack: true,
  }) satisfies PickerKind<Page>;

export const appPages = designed('App Pages', documentKinds.pages);
export const menuPages = designed('Menu Groups', documentKinds.menuGroupPages);

export const informationPages: PickerKind<InfoLink> = {
  label: 'Information',
  held: ({ shopData }) => shopData.informations,
  load: ({ model }) => wholeList(async () => model.shopData.informations),
  search: 'here',
  idOf: ({ id }) => id,
  titleOf: ({ title }) => title,
  countsOnBack: true,
};

/** A shop that always answers with the first page would otherwise be asked for more forever. */
const MAX_VENDORS = 500;

async function allVendors(app: App) {
  const list = siteLists(app).vendors();
  while (list.hasMore) {
    if (list.items.length >= MAX_VENDORS) throw new Error('This shop has too many vendors to look for one.');
    await list.loadMore();
  }
  return list.items;
}

export const vendors: PickerKind<Store> = {
  label: 'Stores',
  held: ({ shopData }) => shopData.stores,
  // The shop can't be asked for a single vendor.
  load: (app, id) => (id ? wholeList(() => allVendors(app)) : siteLists(app).vendors()),
  idOf: ({ id }) => String(id ?? ''),
  titleOf: ({ name }) => name ?? '',
  detailOf: ({ description }) => description,
  pictureOf: ({ icon }) => icon,
  icon: 'storefront',
};

/** Templates have no id. The shop's app finds them by their position in the list. */
export const myTemplates: PickerKind<{ template: BlockTemplate; place: number }> = {
  ...edited(documentKinds.myTemplates, (template, place) => ({ template, place })),
  label: 'My Templates',
  search: 'here',
  idOf: ({ place }) => String(place),
  titleOf: ({ template }) => template.name,
  detailOf: ({ template }) => template.description ?? '',
  emptyText: 'No Templates! They are made on the home page, under “Menu”, “My Templates”',
};
