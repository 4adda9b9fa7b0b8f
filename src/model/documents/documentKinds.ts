import { type Field, list } from '../fields';
import {
  appPage,
  type MenuGroupsPageSummary,
  menuGroupsPage,
  menuGroupsPageSummary,
  type PageSummary,
  pageSummary,
} from '../pages';
import { firebaseSettings } from '../shopSettings';
import type { Platform } from '../site';
import { storeBootstrap } from '../storeBootstrap';
import { blockTemplate } from '../templates';
import { vendorAppSettings } from '../vendorAppSettings';
import type { DocumentKind } from './SavedDocument';

const { blocks, settings, theme } = storeBootstrap.fields;

const kind = <Content>(described: DocumentKind<Content>) => described;

/** What the site answers of a page that was never saved alone says nothing, or lacks the id. The list's entry knows more. */
const startingAs = <Page extends { id: number }>(type: Field<Page>, entry: { id: number }, stored: unknown) => ({
  ...type,
  read: (found: unknown) => {
    const page = type.read(found ?? stored);
    page.id ||= entry.id;
    return page;
  },
});

/** All that an owner edits and saves. `design.document(documentKinds.myTemplates)` is such a document. */
export const documentKinds = {
  homePage: kind({ option: 'lumeno_blocks', name: 'home page', savedMessage: 'Published', type: blocks }),
  appSettings: kind({ option: 'lumeno_settings', name: 'app settings', type: settings }),
  theme: kind({ option: 'lumeno_theme', name: 'theme', savedMessage: 'Theme Updated', type: theme }),
  pushSettings: (platform: Platform) =>
    kind({
      option: platform === 'opencart' ? 'lumeno_firebase' : 'qvx_firebase',
      keyInDesign: 'firebaseSettings',
      name: 'push settings',
      type: firebaseSettings,
      isSecret: true,
    }),

  pages: kind({
    option: 'qvx_pages',
    name: 'list of pages',
    type: list(pageSummary),
    load: (site) => site.ask('pages'),
  }),
  page: (entry: PageSummary) =>
    kind({
      option: `QVXPAGE${entry.id}`,
      name: `page “${entry.title}”`,
      type: startingAs(appPage, entry, pageSummary.write(entry)),
      load: (site) => site.find(`page&id=${entry.id}`),
    }),
  menuGroupPages: kind({
    option: 'qvx_groups',
    name: 'list of menu pages',
    type: list(menuGroupsPageSummary),
    load: (site) => site.ask('groups'),
  }),
  menuGroupPage: (entry: MenuGroupsPageSummary) =>
    kind({
      option: `QVXGROUP${entry.id}`,
      name: `menu page “${entry.title}”`,
      type: startingAs(menuGroupsPage, entry, menuGroupsPageSummary.write(entry)),
      load: (site) => site.find(`group&id=${entry.id}`),
    }),
  myTemplates: kind({
    option: 'qvx_my_blocks',
    name: 'templates',
    type: list(blockTemplate),
    load: (site) => site.ask('myblocks'),
  }),

  vendorAppSettings: kind({
    option: 'qvx_vendor_settings',
    name: 'vendor app’s settings',
    type: vendorAppSettings,
    load: (site) => site.option('qvx_vendor_settings'),
  }),
  vendorAppTheme: kind({
    option: 'qvx_vendor_theme',
    name: 'vendor app’s theme',
    type: theme,
    load: (site) => site.option('qvx_vendor_theme'),
  }),
  deliveryAppTheme: kind({
    option: 'qvx_delivery_boy_theme',
    name: 'delivery boy app’s theme',
    type: theme,
    load: (site) => site.option('qvx_delivery_boy_theme'),
  }),
};
