import { expect, test } from 'vitest';
import type { DocumentKind } from '../model/documents/DocumentKind';
import { documentKinds } from '../model/documents/documentKinds';
import type { Draft } from '../model/documents/draft';
import { SavedDocument } from '../model/documents/SavedDocument';
import { menuGroupsPageSummary, pageSummary } from '../model/pages';
import { carriedSettings } from '../model/theme/schemeSettings';
import { changeWithUndo } from '../model/undo';
import { CUSTOM_SCHEME, hasOwnColors, ownColorSettings } from '../theming/schemes';
import { type Setting, type ThemeSettingKey, themeSettingKeys, themeSettings } from '../theming/settings';
import { editedTheme, isDeviceOnly } from './editedTheme';
import { isEditorSetting } from './editorSettings';
import { copyToOwnScheme, resetOwnColors } from './ownColors';
import { ownThemeOf, type Themed, withOwnTheme } from './ownTheme';
import { applyPremadeDesign, premadeDesigns } from './premadeDesigns';
import { resetThemeSettings } from './resetThemeSettings';
import { ThemeSettingsStorage } from './ThemeSettingsStorage';
import { ThemeSettingsStore } from './ThemeSettingsStore';
import { themeDocument } from './themeDocument';

/** Random numbers that are the same in every run. */
function dice(seed: number) {
  let state = seed;
  const below = (end: number) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return Math.floor((state / 2 ** 32) * end);
  };
  const oneOf = <Item>(items: readonly Item[]) => items[below(items.length)]!;
  return { below, oneOf };
}
type Dice = ReturnType<typeof dice>;

function anyValue({ kind, nullable, members, listLength }: Setting<unknown>, { below, oneOf }: Dice): unknown {
  if (nullable && below(3) === 0) return null;
  switch (kind) {
    case 'flag':
      return below(2) === 0;
    case 'integer':
      return below(listLength ?? 41);
    case 'real':
      return below(41) / 2;
    case 'color':
      return (0xff000000 | below(2 ** 24)) >>> 0;
    case 'text':
      return oneOf(['default', 'Open Sans', 'Lato']);
    case 'member':
      return oneOf(members!);
  }
}

interface Edited {
  document: SavedDocument<object>;
  store: ThemeSettingsStore;
}

/** Opens the themes of the shop, a page, a menu page and both staff apps, as one window does. */
function openWindow(
  storage: ThemeSettingsStorage,
  site: ReadonlyMap<string, string>,
  kept: ReadonlyMap<string, Draft>,
) {
  const shop = new ThemeSettingsStore(storage);
  shop.openDesign('shop ');
  const open = <Content extends object>(
    kind: DocumentKind<Content>,
    storeOf: (content: Content) => ThemeSettingsStore,
  ) => {
    const document = new SavedDocument(kind);
    document.receive(JSON.parse(site.get(kind.option) ?? 'null'), 0);
    const changes = kept.get(kind.option);
    if (changes) document.restoreDraft(changes);
    return { document, store: storeOf(document.content) } as unknown as Edited;
  };
  const openOwn = <Content extends Themed>(kind: DocumentKind<Content>) => open(withOwnTheme(kind, shop), ownThemeOf);
  return [
    open(themeDocument(shop), () => shop),
    openOwn(documentKinds.page(pageSummary.make({ id: 7 }))),
    openOwn(documentKinds.menuGroupPage(menuGroupsPageSummary.make({ id: 7 }))),
    openOwn(documentKinds.vendorAppTheme),
    openOwn(documentKinds.deliveryAppTheme),
  ];
}

const settingsOf = (store: ThemeSettingsStore) => Object.fromEntries(themeSettingKeys.map((key) => [key, store[key]]));

/** The settings that another device must show after the theme was saved. */
function shownElsewhere(store: ThemeSettingsStore) {
  const hidden = new Set<ThemeSettingKey>([
    'usedScheme',
    ...(['light', 'dark'] as const)
      .filter((side) => !hasOwnColors(store, side))
      .flatMap((side) => Object.values(ownColorSettings[side])),
    ...(store.useKeyColors ? [] : themeSettingKeys.filter((key) => /^keep|^use(Secondary|Tertiary)$/.test(key))),
  ]);
  return Object.fromEntries(
    themeSettingKeys.filter((key) => carriedSettings.has(key) && !hidden.has(key)).map((key) => [key, store[key]]),
  );
}

/** Default values of the settings that designs can't store. After a restart, a page's own theme has these values. */
const notSaved = Object.fromEntries(
  themeSettingKeys.filter(isDeviceOnly).map((key) => [key, themeSettings[key].default]),
);

const acts: readonly ((store: ThemeSettingsStore, dice: Dice) => void)[] = [
  (store, dice) => {
    for (let count = 0; count < 12; count++) {
      const key = dice.oneOf(themeSettingKeys.filter((key) => !isEditorSetting(key) && key !== 'usedScheme'));
      store.set(key, anyValue(themeSettings[key], dice) as null);
    }
  },
  (store, { oneOf }) => void applyPremadeDesign(store, oneOf(premadeDesigns)),
  (store, { below }) => store.set('schemeIndex', below(56)),
  (store) => copyToOwnScheme(store),
  (store) => resetOwnColors(store),
  (store) => resetThemeSettings(store),
  (store, { oneOf }) => {
    const before = settingsOf(store);
    const undo = changeWithUndo(() => applyPremadeDesign(store, oneOf(premadeDesigns)));
    undo();
    expect(settingsOf(store)).toEqual(before);
  },
];

const red = 0xffff0000;

test('colours that this device has only loaded are there again after another scheme was tried, restarts included', () => {
  const own = new ThemeSettingsStore();
  own.setAll({ schemeIndex: CUSTOM_SCHEME, primaryLight: red, primaryDark: red });
  const site = new Map(
    [documentKinds.theme, documentKinds.vendorAppTheme].map(({ option, type }) => {
      const theme = type.read(undefined);
      return [option, JSON.stringify(type.write(Object.assign(theme, editedTheme(own))))];
    }),
  );
  const storage = new ThemeSettingsStorage();
  const kept = new Map<string, Draft>();
  const open = () => {
    const [shop, , , vendorApp] = openWindow(storage, site, kept);
    return [shop!, vendorApp!];
  };
  for (const { document, store } of open()) {
    store.schemeIndex = 3;
    document.detectChanges();
    kept.set(document.kind.option, document.draft!);
  }
  for (const { store } of open()) {
    expect(store.schemeIndex).toBe(3);
    store.schemeIndex = CUSTOM_SCHEME;
    expect(store).toMatchObject({ primaryLight: red, primaryDark: red });
  }
});

test('a shop that was left neither takes nor shows the theme of the one that is open now', () => {
  const store = new ThemeSettingsStore();
  const open = (design: string) => {
    store.openDesign(design);
    const document = new SavedDocument(themeDocument(store));
    document.receive(null, 0);
    return document;
  };
  const left = open('one ');
  store.blendLevel = 12;
  left.detectChanges();
  const opened = open('two ');
  store.blendLevel = 30;
  // A delayed save may still look for changes in the design that was left.
  expect(left.detectChanges()).toBe(false);
  left.resetToSite();
  expect(store.blendLevel).toBe(30);
  opened.detectChanges();
  expect(opened.isDirty).toBe(true);
});

test.each([2, 3])('each theme keeps to itself, and comes back as it was saved or left (%i)', (seed) => {
  const rolled = dice(seed);
  const { below, oneOf } = rolled;
  const site = new Map<string, string>();
  const storage = new ThemeSettingsStorage();
  let all = openWindow(storage, site, new Map());
  for (let step = 0; step < 40; step++) {
    const edited = oneOf(all);
    const others = all.filter((it) => it !== edited);
    const before = others.map(({ store }) => settingsOf(store));
    oneOf(acts)(edited.store, rolled);
    expect(others.map(({ store }) => settingsOf(store))).toEqual(before);

    if (below(2) === 0) {
      const { document, store } = edited;
      document.detectChanges();
      const sent = document.write('sent');
      document.beginSave(sent)(true);
      site.set(document.kind.option, JSON.stringify(sent));
      document.receive(JSON.parse(JSON.stringify(sent)), performance.now());
      const there = openWindow(new ThemeSettingsStorage(), site, new Map())[all.indexOf(edited)]!;
      expect(settingsOf(there.store)).toMatchObject(shownElsewhere(store));
      expect(there.document.write()).toEqual(sent);
    }
    if (below(4) === 0) {
      const kept = new Map<string, Draft>();
      for (const { document } of all) {
        document.detectChanges();
        if (document.draft) kept.set(document.kind.option, document.draft);
      }
      const left = all.map(({ document }) => document.write());
      all = openWindow(storage, site, kept);
      for (const [index, { document, store }] of all.entries()) {
        const { option } = document.kind;
        document.detectChanges();
        if (site.has(option)) expect(document.isDirty).toBe(kept.has(option));
        if (site.has(option) || kept.has(option)) {
          expect(document.write()).toEqual(left[index]);
          if (index > 0) expect(settingsOf(store)).toMatchObject(notSaved);
        } else {
          expect(settingsOf(store)).toEqual(settingsOf(all[0]!.store));
        }
      }
    }
  }
});
