// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import type { App } from '../api/App';
import { openEveryRow } from '../editor_kit/openEveryRow';
import { show } from '../editor_kit/testScreen';
import { AppModel } from '../model/AppModel';
import { documentKinds } from '../model/documents/documentKinds';
import { menuGroupsPageSummary, pageSummary } from '../model/pages';
import { site } from '../model/site';
import { AppPages } from './pages/AppPages';
import { MenuPages } from './pages/MenuPages';
import { SiteSettingsPage } from './settings/SiteSettingsPage';
import { VendorAppSettingsPage } from './staff_apps/VendorAppSettingsPage';

const menu = [{ title: 'Shop', menuItems: [{ title: 'Tea', leading: 'CupertinoIcons.heart' }] }];
const entry = { id: 7, title: 'Summer' };

beforeEach(() => {
  vi.stubGlobal('fetch', async () => {
    throw new TypeError('There is no host');
  });
});

test.each([
  ['site settings', SiteSettingsPage],
  ['vendor app', VendorAppSettingsPage],
  ['pages of blocks', AppPages],
  ['pages of menus', MenuPages],
])(
  'who only looks at the %s changes nothing',
  async (_what, Editor) => {
    const model = new AppModel();
    model.currentSite.site = site.make({ type: 'woocommerce', name: '', url: 'https://shop.example' });
    const { design } = model;
    const { pushSettings, vendorAppSettings, pages, page, menuGroupPages, menuGroupPage } = documentKinds;
    for (const [kind, stored] of [
      [documentKinds.appSettings, { floatingButtons: [{ title: 'Call' }], menuGroup: menu }],
      [pushSettings('woocommerce'), {}],
      [vendorAppSettings, { menu: { menuGroup: menu } }],
      [pages, [entry]],
      [page(pageSummary.make(entry)), entry],
      [menuGroupPages, [entry]],
      [menuGroupPage(menuGroupsPageSummary.make(entry)), { ...entry, menuGroup: menu }],
    ] as const)
      design.receive(design.document<never>(kind as never), stored, 0);
    await show(<Editor />, { model, services: { templates: '' } as App['services'] });
    // "Theme" and "Blocks" open the theme editor and the canvas of blocks, which contain no rows to test.
    await openEveryRow(new Set(['Summer › Theme', 'Summer › Blocks']), /Icon|Link$|Image|Video/);
    design.detectChanges();
    expect(design.dirtyDocuments.map(({ kind }) => kind.name)).toEqual([]);
  },
  100_000,
);
