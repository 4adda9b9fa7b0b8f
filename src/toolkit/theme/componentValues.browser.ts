import { expect, type Page } from '@playwright/test';
import { picture, test, touchAll, touches } from '../gallery/pictures';
import { type ComponentName, componentValues } from './componentValues';

/** The gallery section that shows each component, and what must be opened there to see it. */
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
    // Puts the app bar on a scrolled page, under a phone's status bar.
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

/** A value that differs from the default, so that the component must look different. */
function changed({ kind, names, material3 }: Value): unknown {
  if (kind === 'flag') return !material3;
  if (kind === 'choice') return names!.find((name) => name !== material3);
  if (kind === 'color') return 0xff00aa55;
  // Large lengths are made small: a wide component may have no room to grow, and half a circle gets no rounder.
  if (Number(material3) > 300) return 2;
  return Number(material3) + 9;
}

/** Raises every component, since shadows and tints only show on raised surfaces. */
const raised = Object.fromEntries(
  Object.entries(componentValues).map(([name, values]) => [
    name,
    Object.fromEntries(Object.entries(values).flatMap(([key, { kind }]) => (kind === 'elevation' ? [[key, 4]] : []))),
  ]),
);

const setTheme = (page: Page, change: object) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('change-theme', { detail })), { ...raised, ...change });

const views = [
  { scope: 'light3', isOpen: false },
  { scope: 'light3', isOpen: true },
  { scope: 'light2', isOpen: true },
];

for (const [name, { section, open }] of Object.entries(samples)) {
  test(`${name} shows each of its values`, async ({ gallery: page }) => {
    test.setTimeout(120_000);
    // The text cursor blinks, so pictures leave it out.
    let unseen = Object.entries<Value>(componentValues[name as ComponentName]).filter(
      ([key, { kind }]) => kind !== 'time' && key !== 'cursor',
    );
    for (const { scope, isOpen } of open ? views : views.filter((view) => view.scope === 'light2' || !view.isOpen)) {
      if (unseen.length === 0) break;
      await page.goto(`/gallery.html?section=${section}&scope=${scope}`);
      await setTheme(page, {});
      if (isOpen) await open?.(page);
      for (const touch of touches) {
        if (unseen.length === 0) break;
        await touchAll(page, touch);
        const before = await picture(page);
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
