// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import { isThere, show, tap } from '../../editor_kit/testScreen';
import { AppModel } from '../../model/AppModel';
import { newBlock } from '../../model/block';
import { documentKinds } from '../../model/documents/documentKinds';
import { jsonText } from '../../model/json';
import { MyTemplatesPage } from './MyTemplatesPage';

const children = ['One', 'Two', 'Three', 'Four'].map((title) => ({ title, linkType: 'product', linkId: '1' }));
const stored = [{ name: 'Spring', blocks: [{ blockType: 'bannerGrid', title: 'Banners', children }] }];

let model: AppModel;
const templates = () => model.design.document(documentKinds.myTemplates);

beforeEach(async () => {
  // The site can't be reached, so no newer version replaces the templates below.
  vi.stubGlobal('fetch', async () => Response.error());
  model = new AppModel();
  const { design } = model;
  design.receive(design.homePage, [{ blockType: 'listTile', title: 'Mine' }], 0);
  design.receive(templates(), stored, 0);
  await show(<MyTemplatesPage />, { model, services: { templates: null, demoShop: null } as never });
});

test('a template of the owner’s becomes the home page with all its links, and stays as it is itself', async () => {
  const before = jsonText(templates().write());
  await tap('USE Spring');
  await tap('Yes');
  const { homePage } = model.design;
  const [used, ...others] = homePage.content;
  expect(others).toEqual([]);
  expect(used!.children).toMatchObject(children);

  used!.title = 'Changed later';
  expect(jsonText(templates().write())).toBe(before);

  homePage.content.push(newBlock({ title: 'Added' }));
  await tap('Undo');
  expect(homePage.content.map(({ title }) => title)).toEqual(['Mine', 'Added']);
});

test('who deletes a template hears which links will lead elsewhere, and of none that stay as they are', async () => {
  const { design } = model;
  const names = ['Spring', 'Summer', 'Autumn'];
  design.receive(
    templates(),
    names.map((name) => ({ name })),
    1,
  );
  const items = [{ link: 'template', linkId: '1' }, { link: 'cart' }];
  design.receive(design.appSettings, { productPageLayoutId: '0', bottomNavigationBar: { items } }, 0);
  await show(<MyTemplatesPage />, { model, services: { templates: null, demoShop: null } as never });
  const links: (string | undefined)[] = [];
  for (const name of names) {
    await tap(`Actions for ${name}`);
    await tap('Delete');
    links.push(/my templates\?(.*?) links? to it/.exec(document.body.textContent)?.[1]);
    await tap('No');
  }
  expect(links).toEqual(['The bottom navigation and the product page', 'The bottom navigation', undefined]);
});

test('who thinks better of it keeps the home page', async () => {
  await tap('USE Spring');
  await tap('No');
  expect(model.design.homePage.content.map(({ title }) => title)).toEqual(['Mine']);
  expect(isThere('USE Spring')).toBe(true);
});
