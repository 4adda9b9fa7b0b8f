// Prints how fast the application is: `npm run bench`, or `npm run bench design` for the files with "design" in their path.
// A second word selects figures by name: `npm run bench pageBlocks scrolled`.
//
// A file `*.bench.ts` lies beside what it measures and exports its figures by name:
//
//   export default {
//     'read the largest design': { round: () => read(map), baseline: () => JSON.parse(text), budget: '3 × JSON.parse' },
//   };
//
// `round` is timed. The optional `baseline` is timed for comparison, and `budget` is printed beside the result.
// A file `*.bench.tsx` runs in Chromium: `stage` draws into the element that it is given, `round` changes what is drawn,
// and the time counts until the frame is painted. Both kinds of files run as built for production.
// `scrolled` returns an element to scroll, and `dragged` makes a change with each frame, as a dragged slider does. Both
// print the share of late frames. `slowdown: 4` leaves a quarter of the processor's speed, about what a phone has.
// `figure` returns a text to print, for a figure that isn't a time.
import { mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { setFlagsFromString } from 'node:v8';
import { installChromium, systemChromium } from './chromium.mjs';
import { install, root } from './install.mjs';
import { measure } from './measure.mjs';

install();
const { build, preview } = await import('vite');
const { chromium } = await import('@playwright/test');
const [asked = '', only = ''] = process.argv.slice(2);
const files = ['src', 'host', 'demo_shop', 'scripts']
  .flatMap((room) => readdirSync(join(root, room), { recursive: true }).map((file) => `${room}/${file}`))
  .filter((file) => /\.bench\.(tsx?|mjs)$/.test(file) && file.includes(asked));

mkdirSync(join(root, '.cache'), { recursive: true });
const folder = mkdtempSync(join(root, '.cache/bench-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));

const buildTo = (outDir, input, ssr) =>
  build({
    root,
    logLevel: 'error',
    ssr: { noExternal: true },
    build: { outDir, ssr, rolldownOptions: { input, output: ssr ? { entryFileNames: 'bench.mjs' } : {} } },
  });

async function print(name, { figure, kind, budget }, timed) {
  const parts = [];
  if (figure) {
    parts.push(await figure());
  } else if (kind !== 'round') {
    const { median, late, longest } = await timed();
    if (median) parts.push(`${median.toFixed(2)} ms`);
    parts.push(`${(100 * late).toFixed(1)} % of the frames late, the longest took ${Math.round(longest)} ms`);
  } else {
    const { median, low, high, baseline } = await timed();
    parts.push(`${median.toFixed(2)} ms (${low.toFixed(2)} to ${high.toFixed(2)})`);
    if (baseline) parts.push(`${(median / baseline).toFixed(2)} × the baseline`);
  }
  if (budget) parts.push(`budget: ${budget}`);
  console.log(`  ${name}: ${parts.join(', ')}`);
}

// After hundreds of rounds V8 would place new objects among the old ones, which costs half as much again. An
// application that reads a design once never gets there.
setFlagsFromString('--no-allocation-site-pretenuring');

async function runInNode(file, outDir) {
  const isBuilt = file.endsWith('.mjs');
  if (!isBuilt) await buildTo(outDir, file, true);
  const { default: benches } = await import(pathToFileURL(isBuilt ? join(root, file) : join(outDir, 'bench.mjs')));
  for (const [name, bench] of Object.entries(benches)) {
    if (name.includes(only)) await print(name, { kind: 'round', ...bench }, () => measure(bench));
  }
}

const pageOf = (file) => `<!doctype html>
<body>
<div id="stage"></div>
<script type="module">
  import benches from '/${file}';
  import { measure, measureDragging, measureScrolling } from '/scripts/measure.mjs';
  const kinds = { round: measure, scrolled: measureScrolling, dragged: measureDragging };
  const kindOf = (bench) => Object.keys(kinds).find((kind) => kind in bench);
  globalThis.benches = Object.entries(benches).map(([name, { budget, slowdown = 1, ...bench }]) => ({
    name, budget, slowdown, kind: kindOf(bench),
  }));
  globalThis.measure = (name) => kinds[kindOf(benches[name])](benches[name], document.getElementById('stage'));
</script>
</body>`;

async function runInChromium(file, outDir) {
  installChromium();
  const source = join(folder, 'bench.html');
  writeFileSync(source, pageOf(file));
  await buildTo(outDir, source);
  const server = await preview({ root, logLevel: 'error', build: { outDir }, preview: { port: 0 } });
  const browser = await chromium.launch({
    executablePath: systemChromium(),
    // Blocks the network, so that no figure depends on it.
    args: ['--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost'],
  });
  const address = new URL(relative(root, source), server.resolvedUrls.local[0]).href;
  const tab = await browser.newPage({ viewport: { width: 1280, height: 800 } });
  await tab.goto(address);
  const processor = await tab.context().newCDPSession(tab);
  const benches = await tab.evaluate(() => globalThis.benches);
  for (const { name, slowdown, ...bench } of benches) {
    if (!name.includes(only)) continue;
    // Each figure gets a fresh page, so that nothing of the one before is on the stage.
    await tab.reload();
    await processor.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    await print(name, bench, () => tab.evaluate((it) => globalThis.measure(it), name));
  }
  await browser.close();
  await server.close();
}

for (const [index, file] of files.entries()) {
  console.log(file);
  await (file.endsWith('.tsx') ? runInChromium : runInNode)(file, join(folder, `${index}`));
}
process.exit();
