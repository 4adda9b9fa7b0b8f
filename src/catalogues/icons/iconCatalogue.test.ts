import { autorun } from 'mobx';
import { beforeAll, expect, test } from 'vitest';
import { editorIcon } from './editorIcons';
import { IconFamily } from './IconFamily';
import { iconCatalogue, iconFromName } from './iconCatalogue';
import { loadEverydayWords, searchAllIcons } from './searchIcons';

const fonts = async () => {};

test('a view that draws an icon redraws when its family has arrived', async () => {
  const family = new IconFamily({
    prefix: 'Some',
    title: 'Some',
    examples: [],
    names: async () => ({ default: 'home<\n' }),
    fonts,
  });
  const drawn: (boolean | undefined)[] = [];
  const stop = autorun(() => drawn.push(family.find('Some.home')?.glyph.mirrored));
  await family.load();
  expect(drawn).toEqual([undefined, true]);
  stop();
});

test('a family that could not be fetched is asked for again', async () => {
  const answers = [() => Promise.reject(new Error('offline')), async () => ({ default: 'home\n' })];
  const family = new IconFamily({
    prefix: 'Some',
    title: 'Some',
    examples: [],
    names: () => answers.shift()!(),
    fonts,
  });
  await family.load();
  expect(family.find('Some.home')).toBeUndefined();
  await family.load();
  expect(family.find('Some.home')).toBeDefined();
});

beforeAll(() => Promise.all([loadEverydayWords(), ...iconCatalogue.map((family) => family.load())]));

test.each([
  ['Material Icons', 5649, 283, 'ten_k', 'zoom_out_sharp'],
  ['Cupertino Icons', 1322, 4, 'left_chevron', 'zzz'],
  ['Font Awesome', 1606, 0, 'fiveHundredPx', 'zhihu'],
  ['Remix Icons', 2271, 0, 'twenty_four_hours_fill', 'zzz_line'],
  ['FluentUI Icons', 13_666, 78, 'access_time_20_regular', 'zoom_out_24_filled'],
])('%s: %i icons, %i of them mirrored', (title, count, mirrored, first, last) => {
  const icons = iconCatalogue.find((family) => family.title === title)!.icons;
  expect(icons).toHaveLength(count);
  expect(icons.filter(({ glyph }) => glyph.mirrored)).toHaveLength(mirrored);
  expect([icons[0], icons.at(-1)].map((icon) => icon?.name.split('.')[1])).toEqual([first, last]);
});

test.each([
  [57, 'MaterialIcons.ac_unit', 'comes after the names that spell out a number'],
  [2373, 'MaterialIcons.home', ''],
  [5787, 'CupertinoIcons.airplane', 'begins the sorted names'],
  [6976, 'FontAwesomeIcons.solidAddressBook', 'stands behind its regular form'],
  [11_473, 'FluentIcons.battery_10_24_regular', 'digits compare as text'],
  [17_188, 'FluentIcons.timer_2_24_regular', 'stands among the sizes of "timer"'],
  [17_681, 'FluentIcons.access_time_20_filled', 'the filled icons follow all regular ones'],
])('%i is %s: %s', (position, name) => {
  expect(iconCatalogue.flatMap(({ icons }) => icons)[position]?.name).toBe(name);
});

test.each([
  ['', 'an empty name'],
  ['home', 'a name without its family'],
  ['MaterialIcons.', 'a family without a name'],
  ['MaterialIcons.Home', 'another case'],
  ['RemixIcons.home', "another family's icon"],
  ['MaterialIcons.class', 'the icon is called "class_"'],
  ['FluentIcons.presence_busy_16_regular', 'a style that the icon lacks'],
  ['FluentIcons.home_10_regular', 'a size that the icon lacks'],
])('%j draws nothing: %s', (name) => expect(iconFromName(name)).toBeUndefined());

test.each([
  ['MaterialIcons.trending_flat', true],
  ['MaterialIcons.trending_neutral', false],
  ['CupertinoIcons.left_chevron', true],
  ['CupertinoIcons.chevron_left', false],
  ['FluentIcons.chevron_left_24_filled', true],
  ['FluentIcons.chevron_left_48_filled', false],
  ['FluentIcons.presence_busy_16_filled', false],
])('%s is mirrored in right-to-left text: %s', (name, mirrored) => expect(iconFromName(name)?.mirrored).toBe(mirrored));

test("the editor's own icons are mirrored where the catalogue's are", () => {
  expect(editorIcon('arrow_back').mirrored).toBe(iconFromName('MaterialIcons.arrow_back')?.mirrored);
  expect(editorIcon('search').mirrored).toBe(false);
});

test.each([
  [0, 'shopping cart', 12, 'words may be typed as one speaks'],
  [2, 'Shopping Cart', 1, ''],
  [3, 'home_', 0, 'no underscores'],
  [4, '_20_', 4499, 'one size'],
  [4, 'FluentIcons', 0, 'the family is no part of it'],
])('family %i, searched for %j, shows %i icons: %s', (family, text, count) => {
  expect(iconCatalogue[family]?.search(text)).toHaveLength(count);
});

test.each([
  ['bread', 'breadSlice', 'bakery_dining', 'called so, and showing it'],
  ['cake', 'cake', 'birthdayCake', ''],
  ['delivery', 'delivery_dining', 'local_shipping', ''],
  ['deliv', 'delivery_dining', 'truck', 'not yet typed in full'],
  ['Shoes', 'do_not_step', 'shoePrints', 'more than one'],
  ['book', 'book', 'menu_book', 'what begins with the word comes first'],
  ['shopping cart', 'shopping_cart', 'add_shopping_cart', 'two words'],
  ['search', 'search', 'search_24_regular', 'one of the sizes'],
  ['e-mail', 'email', 'envelope', 'however it is spelled'],
])('among all icons "%s" finds first %s, and further down %s: %s', (text, first, further) => {
  const names = searchAllIcons(text).map(({ name }) => name.split('.')[1]);
  expect(names[0]).toBe(first);
  expect(names).toContain(further);
  expect(names).not.toContain('search_20_regular');
  expect(new Set(searchAllIcons(text)).size).toBe(names.length);
});
