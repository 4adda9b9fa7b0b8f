import { expect, type Page } from '@playwright/test';
import type { ThemeSettingKey } from '../../theming/settings';
import { picture, test, touchAll, touches } from '../../toolkit/gallery/pictures';
import type {} from './samplesPage';

interface View {
  /** The panel whose samples show the settings. By default it is the panel with the settings. */
  panel?: string;
  /** The menu that must be open to show the settings. */
  open?: string;
}

/** For each panel, the places where the effects of its settings can be seen. */
const panels: Record<string, readonly View[]> = {
  'Component themes': [{ panel: 'Material buttons' }, { panel: 'NavigationDrawer' }],
  'Theme colors': [{ panel: 'Card' }],
  TextField: [{}],
  'AppBar and BottomAppBar': [{}],
  TabBar: [{}],
  BottomNavigationBar: [{}],
  NavigationBar: [{}],
  NavigationRail: [{}],
  NavigationDrawer: [{}],
  'Material buttons': [{}],
  'Segmented buttons': [{}],
  'FloatingActionButton and Chip': [{}],
  Menus: [{ open: 'File' }, { open: 'Options' }],
  'Tooltip, Icon, CircleAvatar and DropdownButton': [{}],
  'Switch, CheckBox and Radio': [{}],
  Slider: [{}],
  Dialogs: [{}],
  'BottomSheet, SnackBar and MaterialBanner': [{}],
  Card: [{}],
  'Android system navigation bar': [{}],
};

/** Settings whose effect no screenshot can show, with the reason. */
const unseen: { [Key in ThemeSettingKey]?: string } = {
  tooltipWaitDuration: 'a time',
  tooltipShowDuration: 'a time',
};

type Change = ReturnType<typeof samples.changesOf>[number];

/** Finds the changes that alter a screenshot of the samples, in any state such as hovered or pressed. */
async function seenOf(page: Page, theme: object, changes: Change[]): Promise<Change[]> {
  const pictureWith = async (change: object) => {
    await page.evaluate((it) => samples.wear(it), { ...theme, ...change });
    return picture(page);
  };
  const seen = new Set<Change>();
  for (const touch of touches) {
    const left = changes.filter((change) => !seen.has(change));
    if (left.length === 0) break;
    await touchAll(page, touch);
    const before = await pictureWith({});
    // Applies all changes at once first, to save time if none of them is visible.
    const all = Object.fromEntries(left.map(({ key, values }) => [key, values[0]]));
    if ((await pictureWith(all)) === before) continue;
    for (const change of left) {
      for (const value of change.values) {
        if (seen.has(change)) break;
        if ((await pictureWith({ [change.key]: value })) !== before) seen.add(change);
      }
    }
  }
  return [...seen];
}

for (const [title, views] of Object.entries(panels)) {
  test(`a sample shows each setting of ${title}`, async ({ gallery: page }) => {
    await page.goto('/panels.html#');
    const themes = await page.evaluate(() => samples.themes);
    const missing = new Set(await page.evaluate((name) => samples.panels[name]!, title));
    for (const key of missing) if (unseen[key]) missing.delete(key);
    let shown: View | undefined;
    for (const theme of themes) {
      for (const view of views) {
        if (missing.size === 0) return;
        const all = await page.evaluate(([name, it]) => samples.changesOf(name, it), [title, theme] as const);
        const changes = all.filter(({ key, values }) => missing.has(key) && values.length > 0);
        if (changes.length === 0) break;
        if (view !== shown) {
          await page.goto(`/panels.html#${view.panel ?? title}`);
          if (view.open) await page.getByRole('button', { name: view.open, exact: true }).click();
          shown = view;
        }
        for (const { key } of await seenOf(page, theme, changes)) missing.delete(key);
      }
    }
    expect([...missing]).toEqual([]);
  });
}

test('no panel is left out', async ({ gallery: page }) => {
  await page.goto('/panels.html#');
  expect(await page.evaluate(() => Object.keys(samples.panels))).toEqual(Object.keys(panels));
});
