import axe from 'axe-core';
import { expect, test } from '../../../demo_shop/browserTest';
import { openThemeEditor } from '../../designer/ownerSteps';
import { press } from '../../toolkit/gallery/finger';

// The window is high enough to show all panels at once.
test.use({ viewport: { width: 1280, height: 24_000 }, contextOptions: { reducedMotion: 'reduce' } });

test('in Material 2 all panels can be read, and a sample says that the app can’t', async ({ page, shop: _ }) => {
  test.slow();
  await openThemeEditor(page);
  await press(page, 'Grid view');
  await press(page, 'Expand all');
  await expect(page.getByText('TabBar on a surface').first()).toBeVisible();
  const warning = page.getByText('Your theme makes these labels hard to read');
  await expect(warning).toHaveCount(0);
  await press(page, 'Use Material 2');
  await expect(warning.first()).toBeVisible();

  await page.evaluate(axe.source);
  const hardToRead = await page.evaluate(async () => {
    const { violations } = await (window as unknown as { axe: typeof axe }).axe.run(
      // Samples and the simulated phone aren't checked, because they show the theme as it is in the app, readable or
      // not. The names on colour cards are checked, because the editor chooses their colours. Disabled rows are pale on
      // purpose.
      {
        include: ['html', '.color-card'],
        exclude: ['.theme-row-sample', '.device-frame', '[data-disabled]'],
      },
      { runOnly: 'color-contrast', resultTypes: ['violations'] },
    );
    return violations.flatMap(({ nodes }) => nodes.map(({ html, failureSummary }) => `${html} ${failureSummary}`));
  });
  expect(hardToRead).toEqual([]);
});
