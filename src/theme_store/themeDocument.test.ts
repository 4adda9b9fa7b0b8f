import { expect, test } from 'vitest';
import { Design } from '../model/documents/Design';
import type { DocumentKind } from '../model/documents/DocumentKind';
import { DraftStore } from '../model/documents/DraftStore';
import { documentKinds } from '../model/documents/documentKinds';
import { SavedDocument } from '../model/documents/SavedDocument';
import { jsonText } from '../model/json';
import { pageSummary } from '../model/pages';
import type { ThemeSettingValues } from '../theming/settings';
import { editThemes } from './editThemes';
import { ownThemeOf, type Themed, withOwnTheme } from './ownTheme';
import { ThemeSettingsStore } from './ThemeSettingsStore';
import { themeDocument } from './themeDocument';

type Settings = Partial<ThemeSettingValues>;

/** Opens the theme document as one device does, with a store of its own. */
function open(stored: unknown) {
  const store = new ThemeSettingsStore();
  const document = new SavedDocument(themeDocument(store));
  document.receive(stored, 0);
  return { store, document, saved: () => JSON.parse(jsonText(document.write())) };
}

test.each<[what: string, theirs: Settings, own: Settings, both: Settings | null]>([
  ['other components', { cardBorderRadius: 4 }, { blendLevel: 33 }, { cardBorderRadius: 4, blendLevel: 33 }],
  ['the colors, and a component', { schemeIndex: 12 }, { fabUseShape: true }, { schemeIndex: 12, fabUseShape: true }],
  ['the same', { blendLevel: 5 }, { blendLevel: 33 }, null],
  ['the scheme, and the owner’s dark colors', { schemeIndex: 12 }, { schemeIndex: 55, primaryDark: 0xff00ff00 }, null],
  ['the scheme, and how dark colors follow', { schemeIndex: 12 }, { useToDarkMethod: true }, null],
])('two owners have changed %s', (_what, theirs, own, both) => {
  for (const start of [null, open(null).saved()]) {
    const [here, there] = [open(start), open(start)];
    there.store.setAll(theirs);
    // Designs can't store `sysNavBarStyle`, so each device keeps its own value.
    here.store.setAll({ ...own, sysNavBarStyle: 'transparent' });
    here.document.detectChanges();
    here.document.receive(there.saved(), 1);
    expect(here.store).toMatchObject({ ...(both ?? own), sysNavBarStyle: 'transparent' });
    expect([here.document.hasConflict, here.document.isDirty]).toEqual([!both, true]);
    if (both) expect(open(here.saved()).store).toMatchObject(both);
  }
});

test('a colleague has changed a page’s title, the owner its theme', () => {
  const openPage = (stored: object) => {
    const page = new SavedDocument(
      withOwnTheme(documentKinds.page(pageSummary.make({ id: 3 })), new ThemeSettingsStore()),
    );
    page.receive(stored, 0);
    return page;
  };
  const [here, there] = [openPage({ id: 3 }), openPage({ id: 3 })];
  ownThemeOf(here.content).blendLevel = 33;
  there.content.title = 'Theirs';
  here.detectChanges();
  here.receive(JSON.parse(jsonText(there.write())), 1);
  expect([here.content.title, ownThemeOf(here.content).blendLevel]).toEqual(['Theirs', 33]);
  expect([here.hasConflict, here.isDirty]).toEqual([false, true]);
});

test('a page in a design has a theme of its own, and a staff app without one looks like the shop’s app', () => {
  const shop = new ThemeSettingsStore();
  const design = new Design(new DraftStore(), '', '', editThemes(shop));
  const receive = (kind: DocumentKind<Themed>, stored: unknown) => {
    const document = design.document(kind);
    design.receive(document, stored, 0);
    return document;
  };
  receive(documentKinds.theme, open({ ...open(null).saved(), ripple: 'ink' }).saved());
  shop.blendLevel = 21;
  const staffApp = receive(documentKinds.vendorAppTheme, null);
  expect([ownThemeOf(staffApp.content).blendLevel, staffApp.write()]).toMatchObject([21, { ripple: 'ink' }]);

  const page = receive(documentKinds.page(pageSummary.make({ id: 3 })), { id: 3 });
  expect([ownThemeOf(page.content).blendLevel, page.isDirty]).toEqual([21, false]);
  for (const [blendLevel, isDirty] of [
    [12, true],
    [21, false],
  ] as const) {
    ownThemeOf(page.content).blendLevel = blendLevel;
    page.detectChanges();
    expect([shop.blendLevel, page.isDirty]).toEqual([21, isDirty]);
  }
});

test('a page follows the shop’s theme until it is saved, whatever else is changed in it', () => {
  const shop = new ThemeSettingsStore();
  const page = new SavedDocument(withOwnTheme(documentKinds.page(pageSummary.make({ id: 3 })), shop));
  const site = { id: 3, title: 'Sale' };
  page.receive(site, 0);
  page.content.title = 'Summer';
  page.receive(site, 1);
  page.content.title = 'Sale';
  page.detectChanges();
  expect(page.isDirty).toBe(false);
  // The site refuses a save.
  page.beginSave(page.wanted()())(false);
  page.receive(site, performance.now());
  expect(page.isDirty).toBe(false);
  shop.blendLevel = 12;
  page.receive(JSON.parse(jsonText(page.wanted()())), performance.now());
  expect(ownThemeOf(page.content).blendLevel).toBe(12);
});

test('what a newer app keeps in the theme stays there, however that is changed here', () => {
  const stored = open(null).saved();
  Object.assign(stored, { ripple: 'ink' });
  Object.assign(stored.flexDark.subThemesData, { badgeShape: { corner: 4 } });
  const { store, document, saved } = open(stored);
  document.detectChanges();
  expect(document.isDirty).toBe(false);
  store.blendLevelDark = 33;
  expect(saved()).toMatchObject({ ripple: 'ink', flexDark: { subThemesData: { badgeShape: { corner: 4 } } } });
});
