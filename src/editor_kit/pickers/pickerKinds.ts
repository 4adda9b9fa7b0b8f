import type { App } from '../../api/App';
import { wholeList } from '../../api/Loader';
import { siteLists } from '../../api/siteLists';
import type { EditorIconName } from '../../catalogues/icons/editorIcons';
import { currentSite } from '../../model/currentSite';
import type { MediaItem } from '../../model/mediaListing';
import type { AppPage, MenuGroupsPage } from '../../model/pages';
import type { Category, InfoLink, Post, Store } from '../../model/storeData';
import type { BlockTemplate } from '../../model/templates';
import type { PickerKind } from './PickerKind';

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
export const products: PickerKind<Post> = wordPress('product', 'Products', 'shopping_bag_outlined');
export const wordPressPages: PickerKind<Post> = wordPress('pages', 'Pages', 'text_snippet_outlined');
/** Pages that are shown as the site has them. */
export const webPages: PickerKind<Post> = {
  ...wordPressPages,
  load: (app) => wordPressPages.load(app),
  idOf: ({ link }) => link,
};

/** What the shop's owner has uploaded, the newest first. */
const uploads = (media_type: 'image' | 'video', label: string): PickerKind<Post> => ({
  ...wordPress('media', label, 'image'),
  // By date, WordPress sends some of those that were uploaded together twice and others never.
  load: (app) => siteLists(app).wordPress('media', { media_type, orderby: 'id' }),
  idOf: ({ source_url }) => source_url,
  pictureOf: ({ small_copy, source_url }) => small_copy || source_url,
  isGrid: true,
});
export const media = uploads('image', 'Media');
export const films = uploads('video', 'Videos');

/** Pictures in a folder of an OpenCart site, and the folders in it. */
export const serverImages = (folder = ''): PickerKind<MediaItem> => ({
  label: folder || 'Images',
  load: (app) => siteLists(app).images(folder),
  search: 'site',
  searchHint: folder ? `Search in ${folder}` : undefined,
  idOf: (image) => addressOf(image) ?? image.name,
  titleOf: ({ name }) => name,
  pictureOf: ({ thumb }) => thumb,
  isGrid: true,
  inside: ({ type, name }) => (type === 'directory' ? serverImages(folder ? `${folder}/${name}` : name) : undefined),
});

/** Where an OpenCart site serves a picture of its folders. */
export const addressOf = ({ href }: MediaItem) => (href ? `${currentSite.url}/${href}` : undefined);

/** The entries of a WordPress taxonomy. */
export const terms = (taxonomy: 'category' | 'post_tag' | 'product_tag', label: string): PickerKind<Category> => ({
  label,
  load: (app) => siteLists(app).terms(taxonomy),
  search: 'here',
  idOf: ({ id }) => String(id),
  titleOf: ({ name }) => name,
});

const designed = <Page extends AppPage | MenuGroupsPage>(label: string, load: PickerKind<Page>['load']) =>
  ({
    label,
    load,
    search: 'here',
    idOf: ({ id }) => String(id),
    titleOf: ({ title }) => title,
    detailOf: ({ description }) => description,
    acceptLabel: 'DONE',
  }) satisfies PickerKind<Page>;

export const appPages: PickerKind<AppPage> = designed('App Pages', (app) => siteLists(app).pages());
export const menuPages: PickerKind<MenuGroupsPage> = designed('Menu Groups', (app) => siteLists(app).menuGroups());

export const informationPages: PickerKind<InfoLink> = {
  label: 'Information',
  load: ({ model }) => wholeList(async () => model.bootstrap.informations),
  search: 'here',
  idOf: ({ id }) => id,
  titleOf: ({ title }) => title,
};

export const vendors: PickerKind<Store> = {
  label: 'Stores',
  load: (app) => siteLists(app).vendors(),
  idOf: ({ id }) => String(id ?? ''),
  titleOf: ({ name }) => name ?? '',
  detailOf: ({ description }) => description,
  pictureOf: ({ icon }) => icon,
  icon: 'storefront',
};

/** The owner's own, which the shop's app knows by their place in the list. */
export const myTemplates: PickerKind<{ template: BlockTemplate; place: number }> = {
  label: 'My Templates',
  load: (app: App) =>
    wholeList(async () => {
      const { items, loadMore } = siteLists(app).myBlocks();
      await loadMore();
      return items.map((template, place) => ({ template, place }));
    }),
  search: 'here',
  idOf: ({ place }) => String(place),
  titleOf: ({ template }) => template.name,
  detailOf: ({ template }) => template.description ?? '',
  emptyText: 'No Templates!',
};
