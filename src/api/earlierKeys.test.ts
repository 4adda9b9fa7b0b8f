// @vitest-environment happy-dom
import 'fake-indexeddb/auto';
import { openDB } from 'idb';
import { expect, test } from 'vitest';
import { AppModel } from '../model/AppModel';
import { currentSite } from '../model/currentSite';
import { DraftStore } from '../model/documents/DraftStore';
import { site } from '../model/site';
import { ThemeSettingsStorage } from '../theme_store/ThemeSettingsStorage';
import { ApiClient } from './ApiClient';
import type { App } from './App';
import { continueApp } from './whoseApp';

async function store(name: string, table: string, values: [IDBValidKey, unknown][]) {
  const database = await openDB(name, 1, { upgrade: (it) => void it.createObjectStore(table) });
  for (const [key, value] of values) await database.put(table, value, key);
  database.close();
}

test('a site with "www" has what earlier versions stored for it: changes, themes, and whose app was designed', async () => {
  const key = 'woocommerce https://www.shop.example';
  const draftAt = (site: string): [IDBValidKey, object] => [
    [site, '7', 'lumeno_blocks', 'a window'],
    { text: '[]', at: 1 },
  ];
  await store('unsaved', 'changes', [key, key.replace('www.', '')].map(draftAt));
  await store('flex_scheme_box_5', 'settings', [
    ['woocommerce https://shop.example 7', { schemeIndex: 3 }],
    [`${key} `, { schemeIndex: 2 }],
    [`${key} vendor=7`, { schemeIndex: 1 }],
  ]);
  localStorage.setItem(`lastApp ${key}`, JSON.stringify({ store: { id: 7 } }));

  currentSite.site = site.make({ url: 'https://www.shop.example/', type: 'woocommerce' });
  const app = { model: new AppModel(await DraftStore.open()), api: new ApiClient() } as App;
  continueApp(app);
  app.model.openDesign(app.api.app);
  const { design } = app.model;
  await design.draftsLoaded;
  expect([design.vendor, design.homePage.isDirty]).toEqual(['7', true]);
  expect(await app.model.draftStore.all()).toHaveLength(2);
  const themes = await ThemeSettingsStorage.open();
  const schemes = ['', '7'].map((vendor) => themes.themeOf(`${design.site} ${vendor}`).schemeIndex);
  expect(schemes).toEqual([2, 3]);
});
