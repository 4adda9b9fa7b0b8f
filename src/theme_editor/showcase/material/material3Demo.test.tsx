// @vitest-environment happy-dom
import { beforeEach, expect, test } from 'vitest';
import { control, isThere, show, tap, type } from '../../../editor_kit/testScreen';
import { ThemeSettingsStore } from '../../../theme_store/ThemeSettingsStore';
import { DeviceWidthContext } from '../../../toolkit/layouts/useMediaQuery';
import { cssColor } from '../../../toolkit/theme/color';
import { Material3DemoPage } from './Material3DemoPage';
import { M3NavigationDrawer } from './m3DemoNavigationGroup';
import { M3Checkboxes } from './m3DemoSelectionGroup';
import { M3TextFields } from './m3DemoTextInputsGroup';

/**
 * The store holds the theme that the demo page shows, and the editor store is the one that the
 * page is rendered under. Both are made anew before each test, so a changed mode or Material
 * version can't leak into the next one.
 */
let store: ThemeSettingsStore;
let editor: ThemeSettingsStore;
beforeEach(() => {
  store = new ThemeSettingsStore();
  editor = new ThemeSettingsStore();
});

const showOnDevice = (width: number) =>
  show(
    <DeviceWidthContext value={width}>
      <Material3DemoPage store={store} />
    </DeviceWidthContext>,
    { themeStore: editor },
  );
/**
 * Both lookups must succeed, or the test throws: a hidden part has to stay in the document, inside
 * a slide-in element that lacks the data-shown attribute. The search for that element starts at
 * the match itself, so a selector may also name the slide-in directly.
 */
const isShown = (selector: string) =>
  document.querySelector(selector)!.closest('.slide-in')!.hasAttribute('data-shown');

// The widths lie on both sides of each limit: the rail replaces the bar from 601, the side list
// joins at 831, and the extended form starts at 1024.
test.each([
  { width: 600, hasRail: false, hasSideList: false, isExtended: false },
  { width: 601, hasRail: true, hasSideList: false, isExtended: false },
  { width: 830, hasRail: true, hasSideList: false, isExtended: false },
  { width: 831, hasRail: true, hasSideList: true, isExtended: false },
  { width: 1023, hasRail: true, hasSideList: true, isExtended: false },
  { width: 1024, hasRail: true, hasSideList: true, isExtended: true },
])('a screen of $width pixels has what fits', async ({ width, ...form }) => {
  await showOnDevice(width);
  // The bar is sought in a later sibling of the page's middle, and must be shown exactly when the
  // rail isn't.
  expect(isShown('.page-middle ~ * .navigation-bar')).toBe(!form.hasRail);
  expect({
    hasRail: isShown('.m3-demo > * .navigation-rail'),
    hasSideList: isShown('.m3-component-list.slide-in'),
    isExtended: isThere('Light', '[type=checkbox]'),
  }).toEqual(form);
});

// The controls have other labels on a narrow screen than on an extended one, so each row names its
// own two, in the order in which they are tapped.
test.each([
  [480, 'Set to dark', 'Switch to Material 2'],
  [1024, 'Light', 'Material 3'],
])(
  'at %i pixels it offers another mode, which the editor keeps, and another Material, which the theme does',
  async (width, ...toggles) => {
    await showOnDevice(width);
    for (const toggle of toggles) await tap(toggle);
    expect([editor.themeMode, store.useMaterial3]).toEqual(['dark', false]);
  },
);

test('both color schemes are shown, whichever is in view', async () => {
  await showOnDevice(480);
  await tap('Color');
  // The text must match exactly, so names that merely contain the word are left out. The light
  // scheme has to come first in the document.
  const primary = [...document.querySelectorAll('p')].filter(({ textContent }) => textContent === 'primary');
  expect(primary.map(({ style }) => style.background)).toEqual(
    (['light', 'dark'] as const).map((side) => cssColor(store.theme(side).colors.primary)),
  );
});

test('checkboxes go through three states, each by itself', async () => {
  await show(<M3Checkboxes />);
  const options = ['Option 1', 'Option 2', 'Option 3'];
  // A mixed checkbox is reported as such before its ticked state is even read.
  const states = () => options.map((name) => (control(name).indeterminate ? 'mixed' : control(name).checked));
  // The first entry is the state before any tap. Three rounds of taps then bring each option back
  // to it: Option 1 goes from true to mixed, false and true again.
  const seen = [states()];
  for (let round = 0; round < 3; round++) {
    for (const name of options) await tap(name);
    seen.push(states());
  }
  expect(seen).toEqual([
    [true, 'mixed', false],
    ['mixed', false, true],
    [false, true, 'mixed'],
    [true, 'mixed', false],
  ]);
});

test('fields of one kind share their text, however long it is, and are emptied together', async () => {
  await show(<M3TextFields />);
  const texts = () => [...document.querySelectorAll('input')].map(({ value }) => value);
  await type('Outlined', 'other');
  // This text has 11 characters, one more than the limit of 10 on one of the filled fields, and
  // must still arrive whole.
  await type('Filled', 'Eleven char');
  expect(texts()).toEqual([...Array(3).fill('Eleven char'), ...Array(3).fill('other')]);
  await tap('Clear');
  expect(texts()).toEqual([...Array(3).fill(''), ...Array(3).fill('other')]);
});

test('the mail drawer opens over the page and keeps what is chosen in it to itself', async () => {
  await show(<M3NavigationDrawer />);
  await tap('Show modal navigation drawer');
  await tap('Work');
  // Inbox is still current in the drawer on the page, while Work is current in the one that was
  // opened. A shared selection would give the same label twice.
  const current = [...document.querySelectorAll('[aria-current=page]')].map(({ textContent }) => textContent);
  expect(current).toEqual(['Inbox', 'Work'].map((label) => expect.stringContaining(label)));
  expect(isThere('Mail', '[role=dialog]')).toBe(true);
});
