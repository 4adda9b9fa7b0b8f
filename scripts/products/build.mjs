// Draws the pictures of the demo app's shop: what it sells, and a photo for each category.
// Run by hand: `node scripts/products/build.mjs`
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { runnerImport } from 'vite';
import { systemChromium } from '../chromium.mjs';

const file = (path) => fileURLToPath(new URL(path, import.meta.url));
const { photos } = (await runnerImport(file('photos.ts'))).module;
const { products } = (await runnerImport(file('products.ts'))).module;
const { box, picture } = (await runnerImport(file('../../demo_shop/pictures/brush.ts'))).module;

const folder = file('../../assets/images/shop');
mkdirSync(folder, { recursive: true });
for (const [name, drawings] of Object.entries(products)) {
  // Pages tint them by multiplying, which needs white behind them.
  drawings.forEach((drawing, index) => {
    writeFileSync(`${folder}/${name}-${index + 1}.svg`, picture(600, 600, box(0, 0, 600, 600, 0, '#ffffff') + drawing));
  });
}

const size = { width: 1000, height: 700 };
const browser = await chromium.launch({ executablePath: systemChromium() });
const page = await browser.newPage({ viewport: size });
for (const [name, drawing] of Object.entries(photos)) {
  await page.setContent(`<body style="margin:0">${picture(size.width, size.height, drawing)}`);
  await page.screenshot({ path: file(`../../assets/images/${name}.jpg`), quality: 84 });
}
await browser.close();
