import { expect, test } from 'vitest';
import { SavedDocument } from '../model/documents/SavedDocument';
import { jsonText } from '../model/json';
import type { ThemeSettingValues } from '../theming/settings';
import { ThemeSettingsStore } from './ThemeSettingsStore';
import { themeDocument } from './themeDocument';

type Settings = Partial<ThemeSettingValues>;

/** The theme as one device has it. */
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
    // Designs have no place for this one.
    here.store.setAll({ ...own, sysNavBarStyle: 'transparent' });
    here.document.look();
    here.document.receive(there.saved(), 1);
    expect(here.store).toMatchObject({ ...(both ?? own), sysNavBarStyle: 'transparent' });
    expect([here.document.isOvertaken, here.document.isChanged]).toEqual([!both, true]);
    if (both) expect(open(here.saved()).store).toMatchObject(both);
  }
});
