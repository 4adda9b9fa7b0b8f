// @vitest-environment happy-dom
import 'fake-indexeddb/auto';
import { openDB } from 'idb';
import { autorun } from 'mobx';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { changeWithUndo } from '../model/undo';
import { defaultThemeSettings, type ThemeSettingKey, themeSettingKeys, themeSettings } from '../theming/settings';
import { FIRST_PANEL } from './editorSettings';
import { applyPremadeDesign, premadeDesigns } from './premadeDesigns';
import { resetThemeSettings } from './resetThemeSettings';
import { ThemeSettingsStorage } from './ThemeSettingsStorage';
import { ThemeSettingsStore } from './ThemeSettingsStore';

const log = vi.spyOn(console, 'error').mockReturnValue();
let name = '';
beforeEach((context) => {
  name = context.task.id;
  log.mockClear();
});

const start = async () => new ThemeSettingsStore(await ThemeSettingsStorage.open(name));

let marks = 0;
/** Waits until all changes are stored, and then opens a new store. The mark is written last. */
async function startAfter(store: ThemeSettingsStore) {
  const mark = ++marks;
  store.darkMethodLevel = mark;
  await vi.waitFor(async () => expect((await start()).darkMethodLevel).toBe(mark), { timeout: 20_000 });
  return start();
}

const valuesOf = (store: ThemeSettingsStore) => Object.fromEntries(themeSettingKeys.map((key) => [key, store[key]]));

/** The editor opens in its first panel, which isn't the default of the stored setting. */
const atFirst = { ...defaultThemeSettings(), viewIndex: FIRST_PANEL };

/** Counts how often a view of these values redraws. */
function redrawsOf(look: () => unknown): () => number {
  let drawn = 0;
  autorun(() => {
    look();
    drawn++;
  });
  return () => drawn - 1;
}

describe('what the device keeps', () => {
  test('the first start shows the defaults', async () => {
    expect(valuesOf(await start())).toEqual(atFirst);
    expect(log).not.toHaveBeenCalled();
  });

  test.each<[ThemeSettingKey, unknown, string]>([
    ['useTextTheme', null, 'unset is not the default'],
    ['drawerWidth', Number.NaN, 'no number is not unset'],
    ['drawerElevation', -0, 'a zero keeps its sign'],
    ['surfaceTintLight', 0xff004881, 'colours are kept as their bits'],
    ['radioSchemeColor', 'tertiary', 'members are kept as their index'],
    ['fontFamily', 'Open Sans', 'a text'],
  ])('%s comes back as %s: %s', async (key, value) => {
    const store = await start();
    store.setAll({ [key]: value });
    expect((await startAfter(store))[key]).toBe(value);
  });

  test.each<[ThemeSettingKey, unknown, string]>([
    ['surfaceModeLight', 10, 'an index behind the last member'],
    ['fabSchemeColor', 30, 'the same where the setting may be unset'],
    ['schemeIndex', 56, 'a place behind the end of its list'],
    ['useSubThemes', 'yes', 'a value of another kind'],
    ['blendLevel', null, 'unset where there must be a value'],
  ])('%s: %s is not taken: %s', async (key, kept) => {
    await ThemeSettingsStorage.open(name);
    await (await openDB(name, 1)).put('settings', kept, key);
    expect(valuesOf(await start())).toEqual(atFirst);
    expect(log.mock.lastCall?.[0]).toContain(`Store key .......... : ${key}`);
  });

  test('a burst of changes leaves the last value, also when the page closes in the middle of it', async () => {
    const store = await start();
    for (let level = 0; level <= 40; level++) store.blendLevel = level;
    dispatchEvent(new Event('pagehide'));
    store.blendOnLevel = 33;
    expect(await startAfter(store)).toMatchObject({ blendLevel: 40, blendOnLevel: 33 });
  });

  test('without storage the theme lasts until the page closes, and it says so once', async () => {
    const refused = vi.spyOn(indexedDB, 'open').mockImplementation(() => {
      throw new DOMException('storage is off', 'SecurityError');
    });
    const storage = await ThemeSettingsStorage.open(name);
    refused.mockRestore();
    const store = new ThemeSettingsStore(storage);
    store.blendLevel = 12;
    store.blendLevel = 13;
    await new Promise(setImmediate);
    expect(store.blendLevel).toBe(13);
    expect(storage.problem).toContain('storage is off');
    expect(log).toHaveBeenCalledTimes(1);
  });
});

describe('setting a value', () => {
  test('redraws what shows this setting, and nothing else', () => {
    const store = new ThemeSettingsStore();
    const shown = redrawsOf(() => store.blendLevel);
    const others = redrawsOf(() => store.blendLevelDark);
    store.blendLevel = 12;
    store.set('blendLevel', 12);
    expect([shown(), others()]).toEqual([1, 0]);
  });

  test.each<[ThemeSettingKey, unknown, unknown, string]>([
    ['useSubThemes', null, true, 'a switch is on or off'],
    ['schemeIndex', undefined, 40, 'there is always a scheme'],
    ['drawerWidth', null, null, 'unset is a value like any other'],
    ['drawerWidth', undefined, null, 'and may be said either way'],
  ])('%s to %s gives %s: %s', (key, value, expected) => {
    const store = new ThemeSettingsStore();
    store.drawerWidth = 280;
    store.set(key, value as null);
    expect(store[key]).toBe(expected);
  });

  test('several at once are drawn once', () => {
    const store = new ThemeSettingsStore();
    const shown = redrawsOf(() => [store.blendLevel, store.drawerWidth, store.lightAppBarStyle]);
    applyPremadeDesign(store, premadeDesigns[4]!);
    expect(shown()).toBe(1);
  });
});

describe('the themes of several designs', () => {
  const red = 0xffff0000;
  const inDesign = (store: ThemeSettingsStore, design: string) => {
    store.openDesign(design);
    return store;
  };

  test('each is there again when its design is opened, after a restart, too', async () => {
    const store = inDesign(await start(), 'shop one ');
    store.setAll({ primaryLight: red, sysNavBarStyle: 'transparent', compactMode: false });
    const fresh = { primaryLight: themeSettings.primaryLight.default, sysNavBarStyle: 'background' };
    expect(inDesign(store, 'shop one 7')).toMatchObject({ ...fresh, compactMode: false });
    store.blendLevel = 30;
    const restarted = await startAfter(store);
    expect(inDesign(restarted, 'shop two ')).toMatchObject({ ...fresh, blendLevel: 7, compactMode: false });
    expect(inDesign(restarted, 'shop one ')).toMatchObject({ primaryLight: red, sysNavBarStyle: 'transparent' });
    expect(inDesign(restarted, 'shop one 7')).toMatchObject({ ...fresh, blendLevel: 30 });
  });

  test('one that was made before a shop was connected goes to the first shop', async () => {
    const unconnected = await start();
    unconnected.primaryLight = red;
    const store = inDesign(await startAfter(unconnected), 'shop one ');
    expect(store.primaryLight).toBe(red);
    expect(inDesign(store, 'shop two ').primaryLight).not.toBe(red);
    expect(inDesign(await startAfter(store), 'shop one ').primaryLight).toBe(red);
  });

  test('a site that is removed takes its own with it, and no other one', async () => {
    const store = inDesign(await start(), 'shop one ');
    for (const design of ['shop one ', 'shop one 7', 'shop onerous ']) inDesign(store, design).blendLevel = 30;
    store.forget('shop one');
    const levels = (from: ThemeSettingsStore) =>
      ['shop one ', 'shop one 7', 'shop onerous '].map((design) => inDesign(from, design).blendLevel);
    expect(levels(await startAfter(inDesign(store, 'shop two ')))).toEqual([7, 7, 30]);
    expect(levels(store)).toEqual([7, 7, 30]);
  });
});

describe('resets and premade designs', () => {
  test("a reset keeps the owner's colours, font and editor as they are", () => {
    const store = new ThemeSettingsStore();
    const own = { primaryLight: 0xff112233, fontFamily: 'Lato', viewIndex: 5 };
    store.setAll({
      ...own,
      schemeIndex: 3,
      themeMode: 'dark',
      usedScheme: 'gold',
      previewPlatform: 'iOS',
      mockIsWeb: true,
    });
    resetThemeSettings(store);
    expect(valuesOf(store)).toEqual({ ...defaultThemeSettings(), ...own });
  });

  test('a reset is taken back, and what was chosen since stays', () => {
    const store = new ThemeSettingsStore();
    store.setAll({ blendLevel: 30, drawerWidth: 280, cardBorderRadius: 4 });
    const undo = changeWithUndo(() => resetThemeSettings(store));
    expect(store).toMatchObject({ blendLevel: 7, drawerWidth: null });
    store.setAll({ drawerWidth: 300, fabUseShape: true });
    undo();
    expect(store).toMatchObject({ blendLevel: 30, drawerWidth: 300, cardBorderRadius: 4, fabUseShape: true });
  });

  test('a design replaces the one before it, and keeps theme mode and scheme', () => {
    const store = new ThemeSettingsStore();
    store.setAll({ themeMode: 'dark', schemeIndex: 3 });
    applyPremadeDesign(store, premadeDesigns[4]!);
    expect(store).toMatchObject({ lightAppBarStyle: 'primary', tabBarDividerColor: 0, drawerWidth: 304 });
    applyPremadeDesign(store, premadeDesigns[1]!);
    expect(store).toMatchObject({
      themeMode: 'dark',
      schemeIndex: 3,
      lightAppBarStyle: null,
      tabBarDividerColor: null,
      navBarIndicatorSchemeColor: 'secondaryContainer',
      navRailBackgroundSchemeColor: 'surface',
      inputDecoratorBorderType: 'underline',
    });
  });
});
