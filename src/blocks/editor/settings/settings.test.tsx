// @vitest-environment happy-dom
import { observable, runInAction } from 'mobx';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { control, show, tap, type } from '../../../editor_kit/testScreen';
import { AppModel } from '../../../model/AppModel';
import { type Block, type BlockType, block, newBlock } from '../../../model/block';
import { carouselSettings } from '../../../model/carouselSettings';
import { jsonText } from '../../../model/json';
import { buttonStyleSettings, menuItem, newMenuItem } from '../../../model/menuItem';
import { storeBootstrap } from '../../../model/storeBootstrap';
import { category } from '../../../model/storeData';
import { legacyTextStyle, textStyleSettings } from '../../../model/textStyles';
import { Button } from '../../../toolkit/controls/Button';
import { useViews } from '../../../toolkit/navigation/useViews';
import { BlockSettingsEditor } from './BlockSettingsEditor';

/** Stands in for the page. Its button opens the settings of the last block. */
function Canvas({ blocks }: { blocks: Block[] }) {
  const { open } = useViews();
  return <Button onPress={() => open(<BlockSettingsEditor block={blocks.at(-1)!} blocks={blocks} />)}>Edit</Button>;
}
const isShown = (name: string) => [...document.querySelectorAll('label, span')].some((it) => it.textContent === name);

async function edit(...edited: Block[]) {
  const blocks = observable.array(edited, { deep: false });
  const model = new AppModel();
  model.shopData = storeBootstrap.make({ categories: [category.make({ id: 7, name: 'Tea' })] });
  await show(<Canvas blocks={blocks} />, { model });
  await tap('Edit');
  return blocks;
}

test('what belongs to a title or a sale shows with it', async () => {
  const edited = block.make({ blockType: 'htmlList', headerAlign: 'stack', saleEndDate: '2020-01-31T18:30:00.000' });
  await edit(edited);
  await tap('Title');
  expect([isShown('Align'), isShown('End Date')]).toEqual([false, false]);
  await tap('Show Title');
  await tap('Flash Sale');
  expect([isShown('Align'), isShown('End Date')]).toEqual([true, true]);
  expect(edited).toMatchObject({ showTitle: true, flashSale: true, headerAlign: 'stack' });
  expect(document.body.textContent).toContain('its end date has passed');
});

test('whoever types a title sees it', async () => {
  const edited = block.make({ blockType: 'htmlList' });
  await edit(edited);
  await tap('Title');
  await type('Title', 'Summer');
  expect(edited).toMatchObject({ title: 'Summer', showTitle: true, headerAlign: 'top_center' });
  await tap('Show Title');
  expect(edited.showTitle).toBe(false);
});

test('the tab that was chosen last is shown for the next block, unless it has nothing to set there', async () => {
  const isOpen = (name: string) => control(name, '[role=tab]').getAttribute('aria-selected');
  await edit(block.make({ blockType: 'buttonList' }));
  await tap('Style');
  await edit(block.make({ blockType: 'buttonGrid' }));
  expect(isOpen('Style')).toBe('true');
  await edit(block.make({ blockType: 'bannerGrid' }));
  expect(isOpen('Settings')).toBe('true');
});

test('a block opens with the rows of its tab in view, without sliding to them', async () => {
  await edit(block.make({ blockType: 'htmlList' }));
  await tap('Title');
  const scrollTo = vi.spyOn(HTMLElement.prototype, 'scrollTo');
  await edit(block.make({ blockType: 'htmlList' }));
  // The first call is that of the rows, the second that of the bar with the tabs.
  const instantly = [expect.objectContaining({ behavior: 'instant' })];
  expect(scrollTo.mock.calls).toEqual([instantly, instantly]);
  scrollTo.mockRestore();
});

test('a title keeps its look until its text style is changed, and then all but what was changed', async () => {
  const edited = block.make({ blockType: 'htmlList', title: 'Summer', titleColor: 0xff883311 });
  await edit(edited);
  await tap('Title');
  await tap('Title Text Style');
  expect(document.querySelector('.text-style-sample')!.textContent).toBe('Summer');
  expect(edited.titleStyle).toBeNull();
  await tap('Italic');
  expect(edited.titleStyle).toMatchObject({ fontStyle: 'italic', fontSize: 22, color: 0xff883311 });
});

test.each([
  ['what a title lacks', { titleColor: 0, headerAlign: 'none' }, { titleColor: 0xff000000, headerAlign: 'top_center' }],
  [
    'white on white',
    { titleColor: 0xffffffff, headerAlign: 'stack' },
    { titleColor: 0xff000000, headerAlign: 'stack' },
  ],
  [
    'a look that can be read',
    { titleColor: 0xffffffff, backgroundColor: 0xff251b37, headerAlign: 'top_right' },
    { titleColor: 0xffffffff, headerAlign: 'top_right' },
  ],
])('"Show Title" shows it: %s', async (_what, stored, expected) => {
  const edited = block.make({ blockType: 'htmlList', ...stored });
  await edit(edited);
  await tap('Title');
  await tap('Show Title');
  expect(edited).toMatchObject({ showTitle: true, ...expected });
});

test.each([
  ['gets a place where there is none', { headerAlign: 'none' }, { showTitle: false, headerAlign: 'top_center' }],
  ['leaves a title as it is', { showTitle: true, titleColor: 0xffd4af37 }, { titleColor: 0xffd4af37 }],
])('a countdown %s', async (_what, before, after) => {
  const edited = newBlock({ blockType: 'bannerList', showTitle: false, ...before });
  await edit(edited);
  await tap('Title');
  await tap('Flash Sale');
  expect(edited).toMatchObject({ flashSale: true, ...after });
});

test('a countdown keeps its color while the title is switched off', async () => {
  const edited = newBlock({ blockType: 'bannerList', showTitle: true, flashSale: true, titleColor: 0xffd4af37 });
  await edit(edited);
  await tap('Title');
  await tap('Show Title');
  expect(edited).toMatchObject({ showTitle: false, titleColor: 0xffd4af37 });
});

test.each([
  ['STYLE1', false],
  ['STYLE2', true],
])('the categories of %s stand without a title: %s', async (style, isWithout) => {
  await edit(block.make({ blockType: 'categoryPresets', style }));
  await tap('Title');
  expect(document.body.textContent!.includes('show no title')).toBe(isWithout);
});

test('a slider’s settings can be put back, also after the new ones were changed', async () => {
  const edited = block.make({
    blockType: 'bannerSlider',
    blockSettings: carouselSettings.make({ autoplayDelay: 4000 }),
  });
  await edit(edited);
  for (const name of ['Style', 'Unset Banner Style']) await tap(name);
  await act(async () => runInAction(() => (edited.blockSettings.control = true)));
  await tap('Undo');
  expect(edited.blockSettings).toMatchObject({ autoplayDelay: 4000, control: false });
});

test('a link and a parent category can be taken back', async () => {
  const edited = block.make({ blockType: 'categoryScroll', linkType: 'Category', linkId: 7 });
  await edit(edited);
  await tap('Settings');
  await tap('Unset Parent category');
  expect(edited).toMatchObject({ linkType: '', linkId: 0 });
});

test.each<[string, Parameters<typeof block.make>[0], boolean]>([
  ['shows pictures alone', { style: 'STYLE1' }, false],
  ['names the brands', { style: 'STYLE3' }, true],
  ['names them in letters of the theme', { style: 'STYLE1', horizontal: true }, false],
])('a grid that %s offers what changes it', async (_what, look, isOffered) => {
  await edit(block.make({ blockType: 'brandGrid', ...look }));
  await tap('Style');
  expect([isShown('STYLE 4'), isShown('Text Style')]).toEqual([true, isOffered]);
});

test.each<[BlockType, number, number, Partial<Block>]>([
  ['buttonGrid', 100, 24, { childHeight: 106, childAspectRatio: 0.2 }],
  ['productGrid', 200, 300, { childHeight: 490, childAspectRatio: 1.5 }],
  ['productGrid', 200, 600, { childHeight: 600, childAspectRatio: 1 }],
])(
  'a %s of %i by %i gets room for its rows in a strip, and is the same again upright',
  async (blockType, childWidth, childHeight, expected) => {
    const edited = block.make({ blockType, childWidth, childHeight });
    await edit(edited);
    await tap('Dimension');
    await tap('Horizontal');
    expect(edited).toMatchObject({ horizontal: true, ...expected });
    await tap('Horizontal');
    expect(edited.childWidth / edited.childHeight).toBeCloseTo(childWidth / childHeight);
  },
);

const white = 0xffffffff;
const orange = 0xffff5722;

test.each([
  ['that loses its ground takes the colour of it', { style: null, backgroundColor: white }, white, 'STYLE 2', orange],
  ['that can be read stays', { style: null, backgroundColor: 0xff222222 }, white, 'STYLE 3', white],
  ['that gets a ground in its own colour turns white', { style: 'STYLE5' }, orange, 'STYLE 4', white],
])('a button’s label %s', async (_what, look, foregroundColor, style, expected) => {
  const child = newMenuItem({
    buttonStyle: buttonStyleSettings.make({ foregroundColor, backgroundColor: orange }),
    textStyle: legacyTextStyle.make({ color: foregroundColor }),
  });
  await edit(block.make({ blockType: 'buttonList', ...look, children: [child] }));
  await tap('Style');
  await tap(style);
  expect([child.buttonStyle!.foregroundColor, child.textStyle!.color]).toEqual([expected, expected]);
});

test('a button has its own colours again when its old style is chosen', async () => {
  const [yellow, green] = [0xffffeb3b, 0xff1b5e20];
  const buttonStyle = buttonStyleSettings.make({ foregroundColor: yellow, backgroundColor: green });
  const child = newMenuItem({ buttonStyle });
  await edit(block.make({ blockType: 'buttonList', backgroundColor: white, children: [child] }));
  await tap('Style');
  const seen = [];
  for (const style of ['STYLE 2', 'STYLE 3', 'STYLE 1']) {
    await tap(style);
    seen.push(buttonStyle.foregroundColor);
  }
  expect(seen).toEqual([green, green, yellow]);
});

test.each<[BlockType, string | null, string]>([
  ['postList', null, 'STYLE 3'],
  ['postSlider', 'STYLE2', 'STYLE 2'],
  ['postScroll', 'STYLE6', 'STYLE 1'],
])('a %s with the style %s is drawn in %s, and says so', async (blockType, style, expected) => {
  await edit(block.make({ blockType, style }));
  await tap('Style');
  expect(isShown(expected)).toBe(true);
});

test.each<[BlockType, number]>([
  ['buttonList', 0xff251b37],
  ['productGrid', 0xffffcaca],
  ['htmlList', 0xffffcaca],
  ['textList', 0xffffcaca],
])('a palette gives a %s a ground on which its texts can be read', async (blockType, ground) => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const edited = block.make({ blockType });
  await edit(edited);
  await tap('Color');
  await tap('Palette 2');
  expect(edited.backgroundColor).toBe(ground);
  vi.restoreAllMocks();
});

test('a palette colors the title, also one with a style of its own, and can be taken back', async () => {
  const edited = block.make({
    blockType: 'listTile',
    backgroundColor: 0xff123456,
    titleStyle: textStyleSettings.make(),
    children: [menuItem.make()],
  });
  const before = jsonText(block.write(edited));
  await edit(edited);
  await tap('Color');
  await tap('Palette 2');
  expect(edited.titleColor).not.toBe(0);
  expect(edited.titleStyle!.color).toBe(edited.titleColor);
  expect(edited.children[0]!.iconStyle).not.toBeNull();
  await tap('Undo');
  expect(jsonText(block.write(edited))).toBe(before);
});

test('margin and padding are two things, also where they are typed', async () => {
  const edited = block.make({ blockType: 'htmlList' });
  await edit(edited);
  await tap('Margin');
  await type('Left', '12');
  await tap('Enter Manually');
  expect(control('Margin', '[role=tab]').getAttribute('aria-selected')).toBe('true');
  expect(control('Left', '[type=text]').value).toBe('12.0');
  await tap('Dimension');
  await type('Border Radius', '300.5');
  expect(document.body.textContent).toContain('Invalid Value');
  expect(edited).toMatchObject({ blockMargin: { left: 12 }, blockPadding: { left: 0 }, borderRadius: 0 });
});

test.each([
  ['New', 'Tea'],
  ['new', 'new'],
])('a block of categories called "%s" is called "%s" once its parent is chosen', async (title, expected) => {
  const edited = block.make({ blockType: 'categoryListTile', title });
  await edit(edited);
  for (const name of ['Settings', 'Parent category', 'Tea (0)', 'OK']) await tap(name);
  expect(edited).toMatchObject({ title: expected, linkType: 'Category', linkId: 7 });
  await tap('Unset Parent category');
  expect(edited).toMatchObject({ title, linkType: '', linkId: 0 });
});

test.each([
  ['New', ['WishList'], ['wishList', 0, 'Wishlist']],
  ['New', ['Featured', 'Link', 'On Sale'], ['onSale', 0, 'On Sale']],
  ['new', ['Featured'], ['featured', 0, 'new']],
  ['New', ['Best Selling', 'Unset Link'], ['', 0, 'New']],
  ['new', ['Featured', 'Unset Link'], ['', 0, 'new']],
  ['New', ['Category', 'Tea (0)', 'OK', 'Link', 'New Arrivals'], ['newArrivals', 7, 'New Arrivals']],
])('a block called "%s" that shows %j', async (title, choices, expected) => {
  const edited = block.make({ blockType: 'productGrid', title });
  await edit(edited);
  for (const name of ['Settings', 'Link', ...choices]) await tap(name);
  expect([edited.linkType, edited.linkId, edited.title]).toEqual(expected);
});

test('"Delete" asks, takes the block out of the list of its page, and leaves it', async () => {
  const first = block.make({ title: 'First' });
  const blocks = await edit(first, block.read({ blockType: 'carousel3d', title: 'Of a newer version' }));
  await tap('Padding');
  await tap('Enter Manually');
  await tap('Delete');
  await tap('No');
  expect(blocks).toHaveLength(2);
  await tap('Delete');
  await tap('Yes');
  expect([...blocks]).toEqual([first]);
  await vi.waitFor(() => control('Edit'));
  await tap('Undo');
  expect(blocks).toHaveLength(2);
});
