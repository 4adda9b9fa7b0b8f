// Draws the pictures of what the demo app's shop sells. Run by hand: `node scripts/products/build.mjs`
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';

const file = (path) => fileURLToPath(new URL(path, import.meta.url));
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
