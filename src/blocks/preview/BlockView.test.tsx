// @vitest-environment happy-dom
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import type { App } from '../../api/App';
import { AppContext } from '../../app_context/useApp';
import { AppModel } from '../../model/AppModel';
import { block } from '../../model/block';
import { product } from '../../model/product';
import { category } from '../../model/storeData';
import { BlockView } from './BlockView';
import { loadPreviews } from './previewFamilies';

const model = new AppModel();
model.bootstrap.categories = [
  category.make({ id: 1, name: 'Rooms' }),
  category.make({ id: 2, name: 'Kitchen', parent: 1 }),
];
model.bootstrap.brands = [category.make({ id: 1, name: 'Emberlight' })];
model.bootstrap.recentProducts = [product.make({ name: 'Lamp' })];

test.each<[string, Parameters<typeof block.make>[0], string]>([
  ['the first categories', { blockType: 'categoryScroll' }, 'Rooms'],
  ['the categories under another', { blockType: 'categoryScroll', linkId: 1 }, 'Kitchen'],
  ['brands', { blockType: 'brandScroll' }, 'Emberlight'],
  ['what is new', { blockType: 'productScroll' }, 'Lamp'],
  ['products of its own', { blockType: 'productScroll', products: [product.make({ name: 'Mug' })] }, 'Mug'],
  ['its title, having no preview yet', { blockType: 'textList', title: 'News' }, 'NewsText List'],
  ['its title, being of an unknown kind', { blockType: null, title: 'News' }, 'NewsBlock'],
])('a block shows %s', async (_what, values, text) => {
  const shown = block.make(values);
  await loadPreviews([shown]);
  document.body.innerHTML = renderToStaticMarkup(
    <AppContext value={{ model } as App}>
      <BlockView block={shown} />
    </AppContext>,
  );
  const withoutIcons = document.body.textContent.replace(/\p{Co}/gu, '');
  expect(withoutIcons).toBe(text);
});
