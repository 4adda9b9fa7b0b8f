import { type Field, list } from '../fields';
import type { JsonMap } from '../json';
import {
  appPage,
  type MenuGroupsPageSummary,
  menuGroupsPage,
  menuGroupsPageSummary,
  type PageSummary,
  pageSummary,
  titleOf,
} from '../pages';
import { firebaseSettings } from '../shopSettings';
import type { Platform } from '../site';
import { storeBootstrap } from '../storeBootstrap';
import { blockTemplate } from '../templates';
import { vendorAppSettings } from '../vendorAppSettings';
import type { DocumentKind } from './DocumentKind';

const { blocks, settings, theme } = storeBootstrap.fields;

const inDesign = <Content>(kind: DocumentKind<Content>) => kind;

const askedFor = <Content>(operation: string, kind: DocumentKind<Content>): DocumentKind<Content> => ({
  ...kind,
  load: (site) => site.ask(operation),
});

const anOption = <Content>(kind: DocumentKind<Content>): DocumentKind<Content> => ({
  ...kind,
  load: (site) => site.option(kind.option),
});

/**
 * A single page. If it was never saved, the site answers with nothing or without an id, and the page's entry in the
 * list is used.
 */
function onePage<Page extends { id: number; title: string }, Entry extends { id: number }>(
  entry: Entry,
  entries: { make(): Entry; write(entry: Entry): object },
  { list, name, operation, type }: { list: DocumentKind<Entry[]>; name: string; operation: string; type: Field<Page> },
): DocumentKind<Page> {
  const { id } = entry;
  const known = entries.write(entry);
  return {
    option: list.entryOption! + id,
    name,
    titleOf,
    list,
    type: {
      ...type,
      read(stored) {
        const page = type.read(stored ?? known);
        page.id ||= id;
        return page;
      },
    },
    load: (site) => site.find(`${operation}&id=${id}`),
  };
}

/** Reduces a page, as it is saved, to an entry in the list of pages. */
function entryOf({ make, write }: typeof pageSummary | typeof menuGroupsPageSummary) {
  const keys = Object.keys((write as Field<unknown>['write'])(make()) as JsonMap);
  return (page: JsonMap): JsonMap => Object.fromEntries(keys.map((key) => [key, page[key] ?? null]));
}

const partsOfSettings = {
  'side menu': ['menuGroup', 'menuTheme', 'menuBackgroundImage', 'menuSocialLink', 'appBarStyle.drawer'],
  'account page': ['accountGroup', 'accountTheme', 'accountBackgroundImage', 'accountSocialLink', 'customAccount'],
  'app bar': ['appBarStyle'],
  'page layouts': ['pageLayout', 'productCard', 'showIntro'],
  'bottom navigation': ['bottomNavigationBar'],
  'floating buttons': ['floatingButtons'],
};

const pages: DocumentKind<PageSummary[]> = askedFor('pages', {
  option: 'qvx_pages',
  name: 'list of pages',
  type: list(pageSummary),
  entryOption: 'QVXPAGE',
  entryKind: (entry) => documentKinds.page(entry as PageSummary),
  entryOf: entryOf(pageSummary),
});

const menuGroupPages: DocumentKind<MenuGroupsPageSummary[]> = askedFor('groups', {
  option: 'qvx_groups',
  name: 'list of menu pages',
  type: list(menuGroupsPageSummary),
  entryOption: 'QVXGROUP',
  entryKind: (entry) => documentKinds.menuGroupPage(entry as MenuGroupsPageSummary),
  entryOf: entryOf(menuGroupsPageSummary),
});

/** All documents that the owner edits and saves. `design.document(documentKinds.myTemplates)` returns one of them. */
export const documentKinds = {
  homePage: inDesign({ option: 'lumeno_blocks', name: 'home page', savedMessage: 'Published', type: blocks }),
  appSettings: inDesign({ option: 'lumeno_settings', name: 'settings', type: settings, parts: partsOfSettings }),
  theme: inDesign({ option: 'lumeno_theme', name: 'theme', savedMessage: 'Theme Updated', type: theme }),
  pushSettings: (platform: Platform) =>
    inDesign({
      option: platform === 'opencart' ? 'lumeno_firebase' : 'qvx_firebase',
      keyInDesign: 'firebaseSettings',
      name: 'push settings',
      type: firebaseSettings,
      isSecret: true,
    }),

  pages,
  page: (entry: PageSummary) =>
    onePage(entry, pageSummary, { list: pages, name: 'page', operation: 'page', type: appPage }),
  menuGroupPages,
  menuGroupPage: (entry: MenuGroupsPageSummary) =>
    onePage(entry, menuGroupsPageSummary, {
      list: menuGroupPages,
      name: 'menu page',
      operation: 'group',
      type: menuGroupsPage,
    }),
  myTemplates: askedFor('myblocks', { option: 'qvx_my_blocks', name: 'templates', type: list(blockTemplate) }),

  vendorAppSettings: anOption({
    option: 'qvx_vendor_settings',
    name: 'vendor app’s settings',
    type: vendorAppSettings,
  }),
  vendorAppTheme: anOption({
    option: 'qvx_vendor_theme',
    name: 'vendor app’s theme',
    savedMessage: 'Theme Updated',
    type: theme,
  }),
  deliveryAppTheme: anOption({
    option: 'qvx_delivery_boy_theme',
    name: 'delivery boy app’s theme',
    savedMessage: 'Theme Updated',
    type: theme,
  }),
};

/** The documents that hold an app's settings. */
export const settingsOf = (platform: Platform) => [documentKinds.appSettings, documentKinds.pushSettings(platform)];

/** Finds the kind of a document by its option. For a page, `known` is its draft or its entry in the list. */
export function kindOf(option: string, known: unknown): DocumentKind<unknown> | undefined {
  const kinds: DocumentKind<unknown>[] = Object.values(documentKinds).filter((kind) => typeof kind === 'object');
  const list = kinds.find(({ entryOption }) => entryOption && option.startsWith(entryOption));
  if (!list) return kinds.find((kind) => kind.option === option);
  const [entry] = list.type.read([known]) as unknown[];
  return list.entryKind!(entry);
}
