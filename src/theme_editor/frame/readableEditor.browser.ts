import axe from 'axe-core';
import { expect, test } from '../../../demo_shop/browserTest';
import { openThemeEditor } from '../../designer/ownerSteps';
import { press } from '../../toolkit/gallery/finger';

// High enough for all panels at once.
test.use({ viewport: { width: 1280, height: 24_000 }, contextOptions: { reducedMotion: 'reduce' } });

test('all panels can be read, whatever the theme makes of the app', async ({ page, shop: _ }) => {
  test.slow();
  await openThemeEditor(page);
  await press(page, 'Grid view');
  await press(page, 'Expand all');
  await expect(page.getByText('TabBar on a surface').first()).toBeVisible();
  await page.evaluate(axe.source);
  const hardToRead = () =>
    page.evaluate(async () => {
      const { violations } = await (window as unknown as { axe: typeof axe }).axe.run(
        // Samples and the simulated phone show the theme as it is, so that the owner sees what can't be read in the app.
        { exclude: ['.theme-row-sample', '.device-frame', '.color-card'] },
        { runOnly: 'color-contrast', resultTypes: ['violations'] },
      );
      return violations.flatMap(({ nodes }) => nodes.map(({ html, failureSummary }) => `${html} ${failureSummary}`));
    });
  const isSaidToBeHard = page.getByText('Your theme makes these labels hard to read');
  await expect(isSaidToBeHard).toHaveCount(0);
  for (const look of ['Use Material 2', 'Dark mode']) {
    await press(page, look);
    expect.soft(await hardToRead(), look).toEqual([]);
    if (look === 'Use Material 2') await expect(isSaidToBeHard.first()).toBeVisible();
  }
});
