// @vitest-environment happy-dom
import type { ReactElement } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { show, tap } from '../../../editor_kit/testScreen';
import { AppModel } from '../../../model/AppModel';
import type { Block } from '../../../model/block';
import { site } from '../../../model/site';
import { category } from '../../../model/storeData';
import { Button } from '../../../toolkit/controls/Button';
import { useViews } from '../../../toolkit/navigation/useViews';
import { BlockEditorContext } from '../../preview/BlockEditorContext';
import { AddLayoutsPage } from '../chooser/AddLayoutsPage';
import { BannerPresetChooser } from './BannerPresetChooser';
import { bannerPresetBlocks } from './bannerPresetBlocks';
import { CategoryPresetChooser } from './CategoryPresetChooser';

const chosen: (Block | undefined)[] = [];
beforeEach(() => {
  chosen.length = 0;
});

function Opener({ chooser }: { chooser: ReactElement }) {
  const { open } = useViews();
  return <Button onPress={async () => chosen.push(await open<Block>(chooser))}>Presets</Button>;
}

test('each choice is a block of its own, and leaves the preset as it was', async () => {
  await show(<Opener chooser={<BannerPresetChooser />} />, { model: new AppModel() });
  for (const name of ['Presets', 'SELECT', 'Presets', 'Back']) await tap(name);
  Object.assign(chosen[0]!, { title: 'Ours', childHeight: 10 });
  chosen[0]!.children.pop();
  for (const name of ['Presets', 'Shuffle', 'SELECT']) await tap(name);
  const [first, none, second] = chosen;
  expect(none).toBeUndefined();
  expect(first).toMatchObject({ style: 'STYLE1', title: 'Ours', children: { length: 2 } });
  expect(second).toMatchObject({ title: 'Banners', childHeight: 300, children: { length: 3 } });
  // With three banners, style 3 looks like style 1, so the shuffle skips it.
  expect(second!.style).toBe('STYLE2');
});

test('what an owner changes in a preset isn’t found in another shop', () => {
  const [ours, theirs] = [new AppModel(), new AppModel()].map(({ design }) => bannerPresetBlocks(design)[0]!);
  ours!.children[0]!.title = 'Ours';
  expect(theirs!.children[0]!.title).not.toBe('Ours');
});

test('a tap on an empty place of a preset is meant for the banner there', async () => {
  const open = vi.fn();
  const model = new AppModel();
  await show(
    <BlockEditorContext value={open}>
      <BannerPresetChooser />
    </BlockEditorContext>,
    { model },
  );
  document.querySelectorAll('.block-card')[1]!.dispatchEvent(new Event('pointerdown', { bubbles: true }));
  await tap('Banner Presets, Banners');
  const [preset] = bannerPresetBlocks(model.design);
  expect(open).toHaveBeenCalledWith(preset, expect.anything(), preset!.children[1]);
});

test('“ADD” brings what was chosen, else the first layout of the group that was opened last', async () => {
  const model = new AppModel();
  model.currentSite.site = site.make({ type: 'woocommerce', name: '', url: 'https://shop.example' });
  await show(<Opener chooser={<AddLayoutsPage />} />, { model });
  for (const name of ['Presets', 'Banner Presets', 'SELECT', 'Products Layout', 'ADD']) await tap(name);
  for (const name of ['Presets', 'Products Layout', 'ADD']) await tap(name);
  for (const name of ['Presets', 'Banner Presets', 'SELECT', 'Products Layout', 'Product Scroll', 'ADD'])
    await tap(name);
  const [preset, grid, scroll] = chosen;
  expect(preset).toMatchObject({ blockType: 'bannerPresets', children: { length: 3 } });
  expect(grid).toMatchObject({ blockType: 'productGrid', title: 'New' });
  expect(scroll, 'without what the preset had').toMatchObject({
    blockType: 'productScroll',
    title: 'New',
    children: [],
  });
});

const many = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => category.make({ name: `${name} ${index + 1}`, image: 'data:,' }));

test.each([
  ['categoryPresets', 'Room 1Room 2Room 3Room 4Room 5Room 6Room 7Room 8', 'Room 1Room 2Room 3Room 4'],
  ['brandPresets', 'Maker 1Maker 2', 'Maker 1Maker 2'],
] as const)('%s are chosen by how they look with what the shop has', async (type, ...looks) => {
  const model = new AppModel();
  Object.assign(model.shopData, { categories: many('Room', 12), brands: many('Maker', 2) });
  await show(<Opener chooser={<CategoryPresetChooser type={type} />} />, { model });
  await tap('Presets');
  expect([...document.querySelectorAll('.tile-grid')].map((grid) => grid.textContent)).toEqual(looks);
});

test('a shop without categories can choose, too, and what it chose twice is two blocks', async () => {
  await show(<Opener chooser={<CategoryPresetChooser type="categoryPresets" />} />, { model: new AppModel() });
  for (const name of ['Presets', 'SELECT', 'Presets', 'SELECT']) await tap(name);
  const [first, second] = chosen;
  expect(first).toMatchObject({ blockType: 'categoryPresets', style: 'STYLE1' });
  first!.blockPadding.left = 77;
  expect(second!.blockPadding.left).toBe(10);
});
