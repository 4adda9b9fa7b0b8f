// Draws the illustrations of the demo apps: `node scripts/illustrations/build.mjs`
import { writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';

const file = (path) => fileURLToPath(new URL(path, import.meta.url));
const { illustrations } = (await runnerImport(file('illustrations.ts'))).module;

for (const [name, picture] of Object.entries(illustrations)) {
  writeFileSync(file(`../../assets/images/${name}.svg`), picture);
}
