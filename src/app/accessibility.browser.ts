import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { expect, test } from '../../demo_shop/browserTest';
import { tapTarget, waitForTransition } from '../toolkit/gallery/finger';

/** Finds accessibility faults on the screen that is open. */
async function accessibilityFaults(page: Page) {
  const { violations } = await page.evaluate(() =>
    (window as unknown as { axe: typeof axe }).axe.run(
      // Swipe actions have fixed colours with too little contrast, and tooltips lie outside all landmarks.
      { exclude: ['.slide-row-actions', '.whole-theme:has(> .overlay-layer)'] },
      {
        rules: {
          // Browsers make scroll containers focusable by themselves.
          'scrollable-region-focusable': { enabled: false },
          // A page with a search field as its title has an accessible label instead of a heading.
          'page-has-heading-one': { enabled: false },
        },
        resultTypes: ['violations'],
      },
    ),
  );
  const small = await page
    .locator('input:not([type=range], [type=checkbox], [type=radio], [hidden]), textarea')
    .evaluateAll((fields) =>
      fields.filter((it) => Number.parseFloat(getComputedStyle(it).fontSize) < 16).map(({ outerHTML }) => outerHTML),
    );
  return [
    ...violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`)),
    ...small.map((html) => `an iPhone zooms into its small text: ${html}`),
  ];
}

const screens = {
  Home: [],
  'Add Layouts': ['Blocks'],
  Layout: ['Back', 'Banner Slider'],
  Title: ['Title'],
  Dimension: ['Dimension'],
  'Banner Style': ['Style', 'Banner Style'],
  'Color Picker': ['Back', 'Color', 'Background Color'],
  Children: ['Cancel', 'Settings', 'Children'],
  Child: ['Untitled'],
  Media: ['Image'],
  Link: ['Back', 'Link'],
  Categories: ['Category'],
  Reorder: ['Back', 'Back', 'Back', 'Back', 'Reorder'],
  Theme: ['Back', 'Back', 'Theme'],
  'Theme Templates': ['Theme Templates'],
  'Opened template': ['Show as a list', 'Greenhouse'],
  Settings: ['Back', 'Back', 'Settings'],
  'Site Settings': ['Settings'],
  'App Settings': ['Settings'],
  Firebase: ['Firebase'],
  'Default Country Code': ['Back', 'Default Country Code'],
  'Tab Bar': ['Back', 'Back', 'Tab Bar'],
  'Post List Settings': ['Back', 'Post List Settings'],
  Sites: ['Back', 'Back', 'Sites'],
  'Add Account': ['Add Site'],
  Tips: ['Back', 'Back', 'Tips'],
  'Menu Groups': ['Back', 'Settings', 'Menu', 'Menu Groups'],
  'Add Group': ['Add'],
  'Edit Item': ['Back', 'Shop', 'Lighting'],
  Pages: ['Back', 'Back', 'Back', 'Back', 'Back', 'Pages'],
  Page: ['Weekend sale'],
  'App bar': ['App bar'],
  Colors: ['Back', 'Light Theme Colors'],
  'Select App Bar': ['Back', 'Back', 'Back', 'Settings', 'App Bar'],
  'Bottom Navigation': ['Back', 'Bottom Navigation'],
  'Floating Action Button': ['Back', 'Floating Action Button', 'Add'],
};

for (const [name, useMaterial3, colorScheme] of [
  ['Material 3 by night', true, 'dark'],
  ['Material 2 by day', false, 'light'],
] as const) {
  test.describe(name, () => {
    // Without transitions, axe sees each screen in its final colours.
    test.use({ colorScheme, contextOptions: { reducedMotion: 'reduce' } });

    test('every screen can be read, heard and used by everybody', async ({ page, shop }) => {
      test.slow();
      const theme = (await shop.saved('lumeno_theme')) as Record<'flexLight' | 'flexDark', object>;
      Object.assign(theme.flexLight, { useMaterial3 });
      Object.assign(theme.flexDark, { useMaterial3 });
      await shop.save('lumeno_theme', theme);
      await page.goto('/');
      await expect(page.getByText('Shop by room').first()).toBeVisible();
      await page.evaluate(axe.source);
      for (const [screen, way] of Object.entries(screens)) {
        for (const step of way) {
          const name = { name: step, exact: true };
          const control = page.getByRole('button', name).or(page.getByRole('tab', name));
          // A wide window shows several pages side by side. The newest page is the last one.
          await tapTarget(page, step).or(control).last().click();
        }
        await waitForTransition(page);
        expect.soft(await accessibilityFaults(page), screen).toEqual([]);
      }
    });
  });
}
