// @vitest-environment happy-dom
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import type { App } from '../../api/App';
import { AppContext } from '../../app_context/useApp';
import { AppModel } from '../../model/AppModel';
import { block } from '../../model/block';
import { product } from '../../model/product';
import { category } from '../../model/storeData';
import { BlockEditorContext } from './BlockEditorContext';
import { BlockView } from './BlockView';
import { loadPreviews } from './previewFamilies';

const model = new AppModel();
model.bootstrap.categories = [
  category.make({ id: 1, name: 'Rooms' }),
  category.make({ id: 2, name: 'Kitchen', parent: 1 }),
];
model.bootstrap.brands = [category.make({ id: 1, name: 'Emberlight' })];
model.bootstrap.recentProducts = [product.make({ name: 'Lamp' })];

async function textOf(values: Parameters<typeof block.make>[0], editor: 'open' | null) {
  const shown = block.make(values);
  await loadPreviews([shown]);
  document.body.innerHTML = renderToStaticMarkup(
    <AppContext value={{ model } as App}>
      <BlockEditorContext value={editor}>
        <BlockView block={shown} />
      </BlockEditorContext>
    </AppContext>,
  );
  return document.body.textContent.replace(/\p{Co}/gu, '');
}

test.each<[string, Parameters<typeof block.make>[0], string]>([
  ['the first categories', { blockType: 'categoryScroll' }, 'Rooms'],
  ['the categories under another', { blockType: 'categoryScroll', linkId: 1 }, 'Kitchen'],
  ['brands', { blockType: 'brandScroll' }, 'Emberlight'],
  ['what is new', { blockType: 'productScroll' }, 'Lamp'],
  ['products of its own', { blockType: 'productScroll', products: [product.make({ name: 'Mug' })] }, 'Mug'],
  ['its title, having nothing to show', { blockType: 'bannerGrid', title: 'Summer' }, 'SummerBanner Grid'],
  [
    'why the shop has nothing for it',
    { blockType: 'brandScroll', linkId: 1 },
    'Brand Scroll“Emberlight” has no brands below it',
  ],
  [
    'that its parent category was deleted',
    { blockType: 'categoryGrid', linkId: 9 },
    'Category GridWhat it shows is no longer in the shop',
  ],
  ['its title, being of an unknown kind', { blockType: null, title: 'News' }, 'NewsBlock'],
])('a block shows its owner %s', async (_what, values, text) => {
  expect(await textOf(values, 'open')).toBe(text);
});

test('nothing stands for an empty block where it is only looked at', async () => {
  expect(await textOf({ blockType: 'bannerGrid', title: 'Summer' }, null)).toBe('');
});
