import { type Field, list } from '../model/fields';
import { mediaListing } from '../model/mediaListing';
import { orderStatus } from '../model/shopSettings';
import { category, post, store } from '../model/storeData';
import { appTemplate, blockTemplate, menuTemplate } from '../model/templates';
import type { App } from './App';
import { dedupeRequest } from './dedupeRequest';
import { Loader, wholeList } from './Loader';
import { searchWords } from './searchWords';
import { type Parameters, urlEncoded } from './urlEncoded';

/** A list for display only, so entries that can't be read are left out instead of failing the whole list. */
const whole = <Item>(entry: Field<Item>, ask: () => Promise<unknown>) =>
  wholeList(async () => list({ ...entry, placeholderFor: undefined }).read(await ask()));

const picture = 'wp:featuredmedia';

/** WordPress sends whole entries unless `_fields` names the parts, and a post's picture only with `_embed`. */
const postParts = {
  _fields: `id,link,title,excerpt,image,source_url,media_details,_links.${picture},_embedded`,
  _embed: picture,
};

/**
 * Loaders for everything that isn't part of the design. A view creates the loader that it needs, and keeps it: `const
 * [media] = useState(() => siteLists(app).wordPress('media'))`.
 */
export const siteLists = (app: App) => {
  const { api, services } = app;
  const templates = (name: string) => api.plainGet(`${services.templates}/orlenby/templates/main/${name}`);
  return {
    orderStatuses: () => whole(orderStatus, () => api.get('order_statuses')),

    terms: (taxonomy: string) =>
      whole(category, () => dedupeRequest(app, taxonomy, () => api.adminAjaxPost('tarnwick-taxonomy', { taxonomy }))),

    /** Posts, pages, products or media of the shop's WordPress site. `only` holds filters. */
    wordPress: (path: 'posts' | 'pages' | 'product' | 'media', only: Parameters = {}) =>
      new Loader({
        load: async (page, search) => {
          const words = searchWords(search);
          // Otherwise the newest come first, also when they only mention what is searched for.
          const found = words && { search: words, orderby: 'relevance' };
          const wanted = { page, per_page: 20, ...found, ...postParts, ...only };
          const ask = () => api.wpRestGet(path, wanted);
          // Each link to an entry asks for its name.
          const { body, pages } = await (only.include ? dedupeRequest(app, `${path} ${only.include}`, ask) : ask());
          return { items: list(post).read(body), pages };
        },
        fullPage: 1,
      }),

    /** Pictures and folders of an OpenCart site. */
    images: (directory = '') =>
      new Loader({
        load: async (page, search) => {
          const query = urlEncoded({ directory: directory || undefined, filter_name: search || undefined, page });
          // OpenCart's plug-in separates the operation's name from the query at "?&".
          return { items: mediaListing.read(await api.get(`image_files?&${query}`)).images };
        },
        fullPage: 1,
      }),

    vendors: () =>
      new Loader({
        load: async (page) => {
          const ask = () => api.postForm('vendors', { page, per_page: 10 });
          return { items: list(store).read(await dedupeRequest(app, `vendors ${page}`, ask)) };
        },
        fullPage: 10,
      }),

    pageTemplates: () => whole(blockTemplate, () => templates('templates')),
    menuTemplates: () => whole(menuTemplate, () => templates('menu-templates')),
    accountTemplates: () => whole(menuTemplate, () => templates('account-templates')),
    themeTemplates: () => whole(appTemplate, () => templates('theme-templates')),

    tips: () =>
      whole(post, () => api.plainGet(`${services.tips}/blog/wp-json/wp/v2/posts?page=1&categories=12&per_page=40`)),
  };
};
