import { expect, type Page, test } from '@playwright/test';
import { build, type Rolldown } from 'vite';
import type { ThemeSettingsStore } from './ThemeSettingsStore';

declare global {
  interface Window {
    theme: ThemeSettingsStore;
  }
}

const startup = `
  import { ThemeSettingsStorage } from '/src/theme_store/ThemeSettingsStorage.ts';
  import { ThemeSettingsStore } from '/src/theme_store/ThemeSettingsStore.ts';
  window.theme = new ThemeSettingsStore(await ThemeSettingsStorage.open());
`;

/** Opens a page that contains nothing but the theme settings. */
async function openPage(page: Page) {
  const bundle = (await build({
    configFile: false,
    logLevel: 'error',
    plugins: [
      {
        name: 'startup',
        resolveId: (id) => (id === 'startup' ? id : null),
        load: (id) => (id === 'startup' ? startup : null),
      },
    ],
    build: { write: false, target: 'es2023', rolldownOptions: { input: 'startup' } },
  })) as Rolldown.RolldownOutput;
  await page.route('http://localhost/', (route) =>
    route.fulfill({ contentType: 'text/html', body: `<script type="module">${bundle.output[0].code}</script>` }),
  );
  await page.goto('http://localhost/');
}

test('a slider that is dragged while the page is reloaded leaves its last value', async ({ page }) => {
  await openPage(page);
  for (let round = 1; round <= 6; round++) {
    await page.waitForFunction(() => window.theme);
    const last = page.waitForEvent('console');
    const reloaded = page.waitForEvent('load');
    await page.evaluate((start) => {
      let level = start;
      const drag = setInterval(() => {
        window.theme.blendLevel = ++level;
        window.theme.drawerWidth = level;
        if (level < start + 20) return;
        clearInterval(drag);
        console.log(level);
        location.reload();
      }, 2);
    }, round * 100);
    const expected = Number((await last).text());
    await reloaded;
    await page.waitForFunction(() => window.theme);
    expect(await page.evaluate(() => [window.theme.blendLevel, window.theme.drawerWidth])).toEqual([
      expected,
      expected,
    ]);
  }
});
