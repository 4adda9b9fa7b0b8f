// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { control, eventually, show, tap, type } from '../../../editor_kit/testScreen';
import { AppModel } from '../../../model/AppModel';
import { type BlockType, block } from '../../../model/block';
import { iconStyle, type MenuItem, newMenuItem } from '../../../model/menuItem';
import { type Platform, site } from '../../../model/site';
import { legacyTextStyle } from '../../../model/textStyles';
import { baselineTheme } from '../../../toolkit/theme/baselineTheme';
import { blockKinds } from '../kinds/blockKinds';
import { addChildren } from './addChildren';
import { BlockChildrenList } from './BlockChildrenList';
import { ChildEditor } from './ChildEditor';
import { ChildPictures } from './ChildPictures';

const titles = () =>
  [...document.querySelectorAll('.previewed-page-rows .list-tile-title')].map((it) => it.textContent);

async function openFirstChild(blockType: BlockType, platform: Platform = 'woocommerce', child = newMenuItem()) {
  const model = new AppModel();
  model.currentSite.site = site.make({ type: platform, name: '', url: 'https://shop.example' });
  const edited = block.make({ blockType, children: [child, newMenuItem({ title: 'Second' })] });
  await show(<BlockChildrenList block={edited} kind={blockKinds[blockType].children!} />, { model });
  await tap(child.title || 'Untitled');
  return edited;
}

test.each<[BlockType, Platform, string[]]>([
  ['bannerPresets', 'woocommerce', ['Image', 'Link', 'Upload Image', 'Title']],
  ['bannerPresets', 'opencart', ['Image', 'Link', 'Title']],
  ['videoList', 'odoo', ['Video', 'Link', 'Title', 'Video URL']],
  ['youTubeVideo', 'woocommerce', ['Link', 'Title', 'YouTube Video ID']],
  ['textList', 'woocommerce', ['Image', 'Link', 'Upload Image', 'Title', 'Text', 'Text Style']],
  ['htmlList', 'woocommerce', ['Image', 'Link', 'Upload Image', 'Title', 'Text']],
  ['buttonList', 'woocommerce', ['Link', 'Title', 'Button Icon', 'Button Style']],
  ['buttonGrid', 'woocommerce', ['Link', 'Title', 'Button Icon']],
  ['iconsScroll', 'woocommerce', ['Icon', 'Link', 'Title']],
  ['listTile', 'woocommerce', ['Icon', 'Trailing Icon', 'Link', 'Title', 'Description']],
])('a child of a %s in a shop on %s has the rows %j', async (blockType, platform, rows) => {
  await openFirstChild(blockType, platform);
  expect(titles().slice(-rows.length - 1)).toEqual(['Second', ...rows]);
});

test('who looks for the headline on the page of a picture is led to it', async () => {
  const edited = await openFirstChild('bannerSlider');
  await tap('Headline Title');
  await type('Title', 'Summer Sale');
  expect(edited).toMatchObject({ title: 'Summer Sale', showTitle: true });
});

test('a text is kept when it is saved, also an empty one, and on the way back only if its owner says so', async () => {
  const { children } = await openFirstChild('textList');
  await tap('Title');
  await type('Title', 'Tea');
  await tap('Save');
  expect(children[0]!.title).toBe('Tea');
  await tap('Title');
  await type('Title', 'Coffee');
  // A reload keeps only what the record holds.
  expect(children[0]!.title).toBe('Coffee');
  await tap('Back');
  expect(children[0]!.title).toBe('Tea');
  await tap('Keep');
  expect(children[0]!.title).toBe('Coffee');
  await tap('Title');
  await type('Title', '');
  await tap('Save');
  expect(children[0]!.title).toBe('');
});

test('an older text is no longer offered once a newer one is saved', async () => {
  const { children } = await openFirstChild('textList');
  for (const [typed, end] of [
    ['Older', 'Back'],
    ['Newer', 'Save'],
  ] as const) {
    await tap('Title');
    await type('Title', typed);
    await tap(end);
  }
  expect(children[0]!.title).toBe('Newer');
  await eventually(() => expect(() => control('Keep')).toThrow());
});

test.each<[BlockType, string, (string | null)[]]>([
  ['textList', 'helps to write', [null, null, null]],
  ['htmlList', 'keeps out of HTML, whose quotation marks it would make curly', ['none', 'off', 'false']],
])('in a %s a phone’s keyboard %s', async (blockType, _what, expected) => {
  await openFirstChild(blockType);
  await tap('Text');
  const field = control('Text', 'textarea');
  expect(['autocapitalize', 'autocorrect', 'spellcheck'].map((name) => field.getAttribute(name))).toEqual(expected);
});

test('a text style is changed when it is applied, and not on the way back', async () => {
  const child = newMenuItem({ textStyle: legacyTextStyle.make({ fontSize: 20, fontFamily: 'Noto Sans' }) });
  await openFirstChild('textList', 'woocommerce', child);
  await tap('Text Style');
  await type('Font Size', '30');
  await tap('Back');
  expect(child.textStyle!.fontSize).toBe(20);
  await tap('Text Style');
  await type('Font Size', '30');
  await tap('Apply');
  expect(child.textStyle).toMatchObject({ fontSize: 30, fontFamily: 'Noto Sans' });
});

test('a deleted child leaves the others in their order, and can be put back', async () => {
  const { children } = await openFirstChild('textList');
  await tap('Delete');
  expect(children.map(({ title }) => title)).toEqual(['Second']);
  await tap('Undo');
  expect(children.map(({ title }) => title)).toEqual(['New', 'Second']);
  expect(control('Second')).toBeDefined();
});

test.each<[BlockType, number, string]>([
  ['bannerSlider', 1, 'New a, cart'],
  ['bannerSlider', 5, 'New a, cart b, New c, New d, New e'],
  ['bannerSlider', 0, 'New, cart, New, New'],
  ['bannerPresets', 1, 'New a, cart, New, New'],
])(
  'in a %s %i picked pictures go where one is missing, and what nobody has touched makes room: %s',
  (blockType, count, expected) => {
    const children = [newMenuItem(), newMenuItem({ title: 'cart', linkType: 'cart' }), newMenuItem(), newMenuItem()];
    const edited = block.make({ blockType, children });
    addChildren(
      edited,
      [...'abcde'].slice(0, count).map((image) => newMenuItem({ image })),
    );
    expect(edited.children.map(({ title, image }) => `${title} ${image}`.trim()).join(', ')).toBe(expected);
  },
);

test('a real video takes the place of the sample', () => {
  const edited = block.make({ blockType: 'videoList', ...blockKinds.videoList.initialValues!() });
  const video = newMenuItem({ image: 'video.mp4' });
  addChildren(edited, [video]);
  expect(edited.children).toEqual([video]);
});

test('a new text is written at once', async () => {
  const edited = block.make({ blockType: 'textList' });
  await show(<BlockChildrenList block={edited} kind={blockKinds.textList.children!} />);
  await tap('Add');
  await type('Text', 'Open from 7 to 18');
  await tap('Save');
  expect(edited.children).toMatchObject([{ description: 'Open from 7 to 18' }]);
});

test('a new text that was typed can be kept after its page has closed', async () => {
  const edited = block.make({ blockType: 'textList' });
  await show(<BlockChildrenList block={edited} kind={blockKinds.textList.children!} />);
  await tap('Add');
  await type('Text', 'Open from 7 to 18');
  for (const name of ['Back', 'Back', 'Keep']) await tap(name);
  await eventually(() => expect(edited.children).toMatchObject([{ description: 'Open from 7 to 18' }]));
});

test('the first text of an owner’s own takes the place of all samples, which can come back', async () => {
  const edited = block.make({ blockType: 'textList', ...blockKinds.textList.initialValues!() });
  const samples = edited.children.slice();
  await show(<ChildEditor child={samples[1]!} block={edited} kind={blockKinds.textList.children!} isTouched />);
  await type('Text', 'Open from 7 to 18');
  await tap('Save');
  expect(edited.children.map(({ description }) => description)).toEqual(['Open from 7 to 18']);
  await tap('Undo');
  expect(edited.children.map((child) => samples.indexOf(child))).toEqual([0, 1, 2, 3]);
});

const { colors } = baselineTheme('light', true);
const inForce = { foregroundColor: colors.primary, backgroundColor: colors.surface, borderRadius: 100, padding: 10 };

test.each([
  ['STYLE1', true, 1],
  ['STYLE5', false, 0],
])(
  'a button in %s keeps its look but for what is changed, sets its background: %s',
  async (style, hasBackground, elevation) => {
    const edited = block.make({ blockType: 'buttonList', style, children: [newMenuItem()] });
    const [child] = edited.children as [MenuItem];
    await show(<BlockChildrenList block={edited} kind={blockKinds.buttonList.children!} />);
    for (const name of ['New', 'Button Style']) await tap(name);
    expect(titles().filter((title) => title === 'Background Color')).toHaveLength(hasBackground ? 1 : 0);
    await type('Border Radius', '8');
    expect(child.buttonStyle).toMatchObject({ ...inForce, elevation, borderRadius: 8 });
    await type('Border Radius', '100');
    expect(child.buttonStyle).toBeNull();

    await tap('Text Style');
    await type('Font Size', '30');
    await tap('Apply');
    expect(child).toMatchObject({ buttonStyle: inForce, textStyle: { fontSize: 30, color: colors.primary } });
  },
);

test.each([
  ['the colour of the first', [iconStyle.make({ color: 0xff112233 }), null], 0xff112233],
  ['black, where the first has none', [null, iconStyle.make()], 0xff000000],
  ['black, where it is the first', [], 0xff000000],
])('a new icon has %s', async (_what, styles, color) => {
  const children = styles.map((each) => newMenuItem({ iconStyle: each }));
  const edited = block.make({ blockType: 'iconsGrid', children });
  await show(<BlockChildrenList block={edited} kind={blockKinds.iconsGrid.children!} />);
  await tap('Add');
  expect(edited.children.at(-1)).toMatchObject({ title: 'Contact Us', iconStyle: { color } });
  expect(edited.children).toHaveLength(styles.length + 1);
});

test('the picture of a child without one says the words of its HTML, and not its tags', async () => {
  const child = newMenuItem({ title: 'New', description: '<h2>Our story</h2><p>Since 1912</p>' });
  const edited = block.make({ blockType: 'htmlList', children: [child] });
  await show(<ChildPictures block={edited} kind={blockKinds.htmlList.children!} />);
  expect(document.querySelector('.child-tile')!.textContent).toBe('Our story Since 1912');
});
