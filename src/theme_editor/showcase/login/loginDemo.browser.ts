import { expect, test } from '../../../../demo_shop/browserTest';
import { openThemeEditor } from '../../../designer/ownerSteps';

test.use({ viewport: { width: 400, height: 800 } });

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test(`a sign-in sends nothing and leaves the fields usable, motion: ${reducedMotion}`, async ({ page }) => {
    await page.emulateMedia({ reducedMotion });
    await openThemeEditor(page);
    await page.getByRole('tab', { name: 'Theme simulator' }).click();
    await page.getByRole('tab', { name: 'Login', exact: true }).click();
    const device = page.getByRole('tabpanel', { name: 'Login', exact: true }).locator('iframe').contentFrame();
    const password = device.getByLabel('Password', { exact: true });
    await password.fill('secret');
    const sent: string[] = [];
    page.on('request', (request) => sent.push(`${request.url()} ${request.postData()}`));
    await password.press('Enter');
    await device.getByRole('button', { name: 'Sign In' }).click();

    const stars = device.locator('.star-burst');
    if (reducedMotion === 'reduce') await expect(stars).toHaveCount(0);
    else {
      const isDrawn = () =>
        stars.evaluate((canvas: HTMLCanvasElement) => {
          const { data } = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height);
          return data.some((value) => value > 0);
        });
      await expect.poll(isDrawn).toBe(true);
      // They fall out of the screen.
      await expect.poll(isDrawn).toBe(false);
    }
    await device.getByLabel('Email').click();
    await expect(device.getByLabel('Email')).toBeFocused();
    await expect(password).toHaveValue('secret');
    // What browsers offer to keep is of this type, or in a form.
    await expect(device.locator('form, [type=password]')).toHaveCount(0);
    expect(sent.filter((request) => request.includes('secret'))).toEqual([]);
  });
}
