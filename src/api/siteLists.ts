import { list } from '../model/fields';
import { mediaListing } from '../model/mediaListing';
import { appPage, menuGroupsPage } from '../model/pages';
import { orderStatus } from '../model/shopSettings';
import { category, post, store } from '../model/storeData';
import { appTemplate, blockTemplate, menuTemplate } from '../model/templates';
import { vendorAppSettings } from '../model/vendorAppSettings';
import type { App } from './App';
import { formText } from './formText';
import { Loader, wholeList } from './Loader';

type ListOf<Item> = { read(stored: unknown): Item[] };

const whole = <Item>(entries: ListOf<Item>, ask: () => Promise<unknown>) =>
  wholeList(async () => entries.read(await ask()));

/** A list of one. */
const single = <Item>(load: () => Promise<Item>) => wholeList(async () => [await load()]);

/** A page that was never saved alone may come without its id. */
const withId = <Page extends { id: number }>(page: Page, id: number) => Object.assign(page, { id: page.id || id });

/**
 * Everything that is loaded beside the design. A view makes the loader that it needs and keeps it:
 * `const [media] = useState(() => siteLists(app).wordPress('media'))`.
 */
export const siteLists = ({ api, services }: App) => {
  const templates = (name: string) => api.plainGet(`${services.templates}/orlenby/templates/main/${name}`);
  return {
    pages: () => whole(list(appPage), () => api.get('pages')),
    page: (id: number) => single(async () => withId(appPage.read(await api.get(`page&id=${id}`)), id)),
    menuGroups: () => whole(list(menuGroupsPage), () => api.get('groups')),
    menuGroup: (id: number) => single(async () => withId(menuGroupsPage.read(await api.get(`group&id=${id}`)), id)),
    myBlocks: () => whole(list(blockTemplate), () => api.get('myblocks')),
    orderStatuses: () => whole(list(orderStatus), () => api.get('order_statuses')),
    vendorAppSettings: () =>
      single(async () =>
        vendorAppSettings.read(await api.adminAjaxPost('tarnwick-qvx_options&key=qvx_vendor_settings')),
      ),

    terms: (taxonomy: string) => whole(list(category), () => api.adminAjaxPost('tarnwick-taxonomy', { taxonomy })),

    /** Posts, pages, products and media of the WordPress site behind the shop, all or only some of them. */
    wordPress: (path: 'posts' | 'pages' | 'product' | 'media', only: { include?: string; media_type?: 'video' } = {}) =>
      new Loader({
        load: async (page, search) =>
          list(post).read(await api.wpRestGet(path, { page, per_page: 20, search: search || undefined, ...only })),
        fullPage: 1,
      }),

    /** Pictures and folders of an OpenCart site. */
    images: (directory = '') =>
      new Loader({
        load: async (page, search) => {
          const query = formText({ directory: directory || undefined, filter_name: search || undefined, page });
          // The plug-in cuts the query off the operation's name at "?&".
          return mediaListing.read(await api.get(`image_files?&${query}`)).images;
        },
        fullPage: 1,
      }),

    vendors: () =>
      new Loader({
        load: async (page) => list(store).read(await api.postForm('vendors', { page, per_page: 10 })),
        fullPage: 10,
      }),

    pageTemplates: () => whole(list(blockTemplate), () => templates('templates')),
    menuTemplates: () => whole(list(menuTemplate), () => templates('menu-templates')),
    accountTemplates: () => whole(list(menuTemplate), () => templates('account-templates')),
    themeTemplates: () => whole(list(appTemplate), () => templates('theme-templates')),

    tips: () =>
      whole(list(post), () =>
        api.plainGet(`${services.tips}/blog/wp-json/wp/v2/posts?page=1&categories=12&per_page=40`),
      ),
  };
};
