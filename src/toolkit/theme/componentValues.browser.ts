import { test as base, expect, type Page } from '@playwright/test';
import { type ComponentName, componentValues } from './componentValues';

/** One page for all of them: it reads the components' code once, which takes longer than a test. */
const test = base.extend<object, { gallery: Page }>({
  gallery: [
    async ({ browser }, use, { project }) => {
      const page = await browser.newPage({ baseURL: project.use.baseURL, viewport: { width: 420, height: 1500 } });
      await use(page);
      await page.close();
    },
    { scope: 'worker' },
  ],
});

/** Where the gallery shows each component, and what must be opened to see it. */
const samples: Record<ComponentName, { section: string; open?: (page: Page) => Promise<void> }> = {
  elevatedButton: { section: 'buttons' },
  filledButton: { section: 'buttons' },
  tonalButton: { section: 'buttons' },
  outlinedButton: { section: 'buttons' },
  textButton: { section: 'buttons' },
  iconButton: {
    section: 'buttons',
    open: (page) => page.getByRole('button', { name: 'Standard', exact: true }).click(),
  },
  toggleButtons: { section: 'buttons' },
  segmentedButton: { section: 'buttons' },
  floatingButton: { section: 'buttons' },
  switch: { section: 'selection' },
  checkBox: { section: 'selection' },
  radio: { section: 'selection' },
  slider: { section: 'sliders' },
  progress: { section: 'sliders' },
  textField: { section: 'fields' },
  dropdown: { section: 'fields', open: (page) => page.getByRole('button', { name: 'Fruit' }).click() },
  chip: { section: 'chips' },
  badge: { section: 'chips' },
  avatar: { section: 'chips' },
  card: { section: 'surfaces' },
  listTile: { section: 'tiles' },
  divider: { section: 'tiles' },
  tooltip: { section: 'buttons' },
  datePicker: { section: 'dateAndTime', open: (page) => page.getByRole('button', { name: '2026' }).click() },
  timePicker: { section: 'dateAndTime', open: (page) => page.getByRole('button', { name: '14:30' }).click() },
  appBar: {
    section: 'bars',
    // On a page that is scrolled, under the status line of a phone.
    open: (page) =>
      page.locator('.app-bar').evaluateAll(([bar]) => {
        bar!.parentElement!.className = 'page';
        bar!.parentElement!.setAttribute('style', '--safe-top: 24px');
        bar!.parentElement!.setAttribute('data-scrolled', '');
      }),
  },
  bottomAppBar: { section: 'bars' },
  tabBar: { section: 'bars' },
  navigationBar: { section: 'navigators' },
  bottomNavigationBar: { section: 'navigators' },
  navigationRail: { section: 'navigators' },
  popupMenu: { section: 'overlays', open: (page) => page.getByRole('button', { name: 'More' }).click() },
  menu: { section: 'overlays', open: (page) => page.getByRole('button', { name: 'File' }).click() },
  menuBar: { section: 'overlays' },
  menuItem: { section: 'overlays', open: (page) => page.getByRole('button', { name: 'File' }).click() },
  dialog: { section: 'overlays' },
  drawer: { section: 'drawers' },
  bottomSheet: { section: 'overlays', open: (page) => page.getByRole('button', { name: 'Panel' }).click() },
  snackBar: { section: 'overlays', open: (page) => page.getByRole('button', { name: 'Fail' }).click() },
  banner: { section: 'overlays' },
  systemNavigationBar: { section: 'devices' },
};

interface Value {
  kind: string;
  names?: readonly string[];
  material3: unknown;
}

/** Another value than the default, so that the component must look different. */
function changed({ kind, names, material3 }: Value): unknown {
  if (kind === 'flag') return !material3;
  if (kind === 'choice') return names!.find((name) => name !== material3);
  if (kind === 'color') return 0xff00aa55;
  // What is wide already may have no room to grow, and half a circle gets no rounder.
  if (Number(material3) > 300) return 2;
  return Number(material3) + 9;
}

/** A shadow or a tint shows only on what lies higher than the page. */
const raised = Object.fromEntries(
  Object.entries(componentValues).map(([name, values]) => [
    name,
    Object.fromEntries(Object.entries(values).flatMap(([key, { kind }]) => (kind === 'elevation' ? [[key, 4]] : []))),
  ]),
);

const setTheme = (page: Page, change: object) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('change-theme', { detail })), { ...raised, ...change });

/** Some values show only while a control is touched, all at once here. */
const states = [
  { attribute: 'data-resting', classes: [] },
  { attribute: 'data-hovered', classes: ['hover'] },
  { attribute: 'data-pressed', classes: ['hover', 'active', 'focus', 'focus-within', 'focus-visible'] },
];

async function putInto({ attribute, classes }: (typeof states)[number], page: Page): Promise<void> {
  await page.locator('.ink').evaluateAll((controls, name) => {
    for (const control of controls) control.setAttribute(name, '');
  }, attribute);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('DOM.enable');
  await devtools.send('CSS.enable');
  const { root } = await devtools.send('DOM.getDocument');
  const selector = '.field-frame, .field-frame input, .slider input';
  const { nodeIds } = await devtools.send('DOM.querySelectorAll', { nodeId: root.nodeId, selector });
  for (const nodeId of nodeIds) {
    await devtools.send('CSS.forcePseudoState', { nodeId, forcedPseudoClasses: classes });
  }
}

const picture = async (page: Page) => (await page.screenshot({ animations: 'disabled' })).toString('base64');

/** A page that was just drawn is smoothed a little differently the next time. */
async function settledPicture(page: Page): Promise<string> {
  let last = '';
  for (let next = await picture(page); next !== last; next = await picture(page)) last = next;
  return last;
}

const views = [
  { scope: 'light3', isOpen: false },
  { scope: 'light3', isOpen: true },
  { scope: 'light2', isOpen: true },
];

for (const [name, { section, open }] of Object.entries(samples)) {
  test(`${name} shows each of its values`, async ({ gallery: page }) => {
    test.setTimeout(120_000);
    let unseen = Object.entries<Value>(componentValues[name as ComponentName]).filter(
      ([, { kind }]) => kind !== 'time',
    );
    for (const { scope, isOpen } of open ? views : views.filter((view) => view.scope === 'light2' || !view.isOpen)) {
      if (unseen.length === 0) break;
      await page.goto(`/gallery.html?section=${section}&scope=${scope}`);
      await setTheme(page, {});
      if (isOpen) await open?.(page);
      for (const state of states) {
        if (unseen.length === 0) break;
        await putInto(state, page);
        const before = await settledPicture(page);
        const stillUnseen = [];
        for (const value of unseen) {
          const [key, description] = value;
          await setTheme(page, { [name]: { ...raised[name], [key]: changed(description) } });
          if ((await picture(page)) === before) stillUnseen.push(value);
        }
        await setTheme(page, {});
        unseen = stillUnseen;
      }
    }
    expect(unseen.map(([key]) => key)).toEqual([]);
  });
}
