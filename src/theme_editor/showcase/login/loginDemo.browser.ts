import { expect, test } from '../../../../demo_shop/browserTest';
import { openSimulator, showApp } from '../simulator/simulatorSteps';

test.use({ viewport: { width: 400, height: 800 } });

test('a sign-in sends nothing, leaves the fields usable, and lets stars fly for those who like motion', async ({
  page,
}) => {
  await openSimulator(page);
  const device = await showApp(page, 'Login');
  const password = device.getByLabel('Password', { exact: true });
  await password.fill('secret');
  const sent: string[] = [];
  page.on('request', (request) => sent.push(`${request.url()} ${request.postData()}`));
  await password.press('Enter');
  await device.getByRole('button', { name: 'Sign In' }).click();

  const stars = device.locator('.star-burst');
  const isDrawn = () =>
    stars.evaluate((canvas: HTMLCanvasElement) => {
      const { data } = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height);
      return data.some((value) => value > 0);
    });
  await expect.poll(isDrawn).toBe(true);
  await device.getByLabel('Email').click();
  await expect(device.getByLabel('Email')).toBeFocused();
  await expect(password).toHaveValue('secret');
  // Stars disappear when they have fallen out of the screen.
  await expect.poll(isDrawn).toBe(false);

  await page.emulateMedia({ reducedMotion: 'reduce' });
  await device.getByRole('button', { name: 'Sign In' }).click();
  await expect(stars).toHaveCount(0);
  // Browsers offer to save only what is in a form or a password field.
  await expect(device.locator('form, [type=password]')).toHaveCount(0);
  expect(sent.filter((request) => request.includes('secret'))).toEqual([]);
});
