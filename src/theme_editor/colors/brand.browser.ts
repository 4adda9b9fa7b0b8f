import { expect, test } from '../../../demo_shop/browserTest';
import { press } from '../../toolkit/gallery/finger';

interface SavedTheme {
  colors: { primary: string };
  fontFamily: string;
  subThemesData: { defaultRadius: number };
}

const GREEN = '#1B5E20';

function isGreen(color: string): boolean {
  const [red, green, blue] = [4, 6, 8].map((place) => parseInt(color.slice(place, place + 2), 16)) as [
    number,
    number,
    number,
  ];
  return green > red && green > blue;
}

for (const [device, viewport, colorScheme] of [
  ['a phone', { width: 400, height: 800 }, 'dark'],
  ['a laptop', { width: 1280, height: 800 }, 'light'],
] as const) {
  test.describe(`on ${device}`, () => {
    test.use({ viewport, colorScheme, hasTouch: device === 'a phone' });

    test('nine clicks give the app another colour, rounder corners and another font', async ({ page, shop }) => {
      let clicks = 0;
      await page.exposeFunction('countClick', () => clicks++);
      await page.addInitScript("addEventListener('pointerdown', () => countClick(), true)");

      await page.goto('/');
      await press(page, 'Theme');
      await press(page, 'Flex Theme');
      await press(page, 'Change primary');
      const code = page.getByRole('textbox', { name: 'Color code' });
      await code.click();
      await code.fill(GREEN);
      await press(page, 'OK');
      const corners = page.getByRole('slider', { name: 'Components border radius' });
      const before = Number(await corners.inputValue());
      const bar = page.locator('.slider', { has: corners });
      await bar.click({ position: { x: (await bar.boundingBox())!.width * 0.6, y: 10 } });
      await press(page, 'Font Family');
      await page.getByRole('searchbox').fill('Abel');
      await page.getByRole('option', { name: /Abel$/ }).click();
      await press(page, 'Save');
      await expect(page.getByText('Theme Updated')).toBeVisible();
      expect(clicks).toBe(9);

      const { flexLight, flexDark } = (await shop.saved('lumeno_theme')) as Record<string, SavedTheme>;
      expect(flexLight!.colors.primary).toBe(`0xff${GREEN.slice(1).toLowerCase()}`);
      for (const theme of [flexLight!, flexDark!]) {
        expect(isGreen(theme.colors.primary)).toBe(true);
        expect(theme.fontFamily).toBe('Abel');
        expect(theme.subThemesData.defaultRadius).toBeGreaterThan(before);
      }
    });
  });
}
