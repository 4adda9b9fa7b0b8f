/// <reference types="vitest/config" />
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import react from '@vitejs/plugin-react';
import type { BuildOptions, Plugin, Rolldown } from 'vite';
import { defineConfig } from 'vite';

const colorScience = '@material/material-color-utilities';
const dist = process.env.BUILD_DIR ?? 'dist';

/** Only one class of the colour package is used. Without this, all of the package would be bundled. */
const treeshake = { moduleSideEffects: [{ test: new RegExp(colorScience), sideEffects: false }] };

/** The pages and menus that open from an editor. They are loaded a moment after the first editor is shown. */
const restOfEditors = new RegExp(
  `/(${[
    ...['AddLayoutsPage', 'BlockChildrenList', 'BlockList', 'ChildPictures', 'ReorderChildrenPage'],
    ...['CategoryPickerPage', 'FontPickerPage', 'IconPickerPage', 'ListPickerPage', 'LinkTargetPicker'],
    ...['EntriesPage', 'PopupMenu', 'SessionWebViewPage'],
  ].join('|')}).tsx$`,
);

/** Bundles what is needed at the same time: dozens of small files would wait for each other, and compress less. */
const chunks: Rolldown.CodeSplittingOptions = {
  groups: [
    // Browsers load the libraries beside the application's own code, and keep them when an update changes only that.
    { name: 'libraries', tags: ['$initial'], test: /node_modules.*js$/, priority: 4 },
    { name: 'first', tags: ['$initial'], priority: 3 },
    // Previews of foreign HTML aren't in this bundle, since the code that cleans HTML is large.
    { name: 'previews', test: /blocks\/preview\/(?!.*html).*Previews\.ts$/, priority: 2 },
    { name: 'editing', test: /blocks\/editor\/settings\/BlockSettingsEditor\.tsx$/, priority: 2 },
    { name: 'rest', test: restOfEditors, priority: 1 },
    { name: 'style', test: /\.css$/ },
  ],
};

/** What `vite build --mode` can build. `gallery` is the page of all components, which only developers see. */
const builds: Record<string, BuildOptions> = {
  production: {
    outDir: `${dist}/app`,
    rolldownOptions: { input: 'index.html', treeshake, output: { codeSplitting: chunks } },
  },
  gallery: {
    outDir: `${dist}/gallery`,
    cssCodeSplit: false,
    rolldownOptions: { input: ['gallery.html', 'panels.html'], treeshake },
  },
  host: { outDir: `${dist}/host`, ssr: true, rolldownOptions: { input: ['host/main.ts', 'host/createHost.ts'] } },
};

/** Compresses each file once, instead of at each visit. Over plain http, browsers accept nothing better than gzip. */
const compressed: Plugin = {
  name: 'compressed',
  async writeBundle({ dir = '' }, bundle) {
    const texts = Object.keys(bundle).filter((file) => /\.(html|js|css|svg|json)$/.test(file));
    await Promise.all(
      texts.map(async (file) =>
        writeFile(`${join(dir, file)}.gz`, await promisify(gzip)(await readFile(join(dir, file)))),
      ),
    );
  },
};

/**
 * Moves the first style sheet to the end of the page, so that the first picture needn't wait for it. Later ones go
 * before `style`, in which pages override the components that they use.
 */
const styleLast: Plugin = {
  name: 'style-last',
  transform: {
    filter: { id: /vite\/preload-helper/ },
    handler(code) {
      const appended = 'document.head.appendChild(link)';
      if (!code.includes(appended))
        this.error('Vite adds style sheets in another way now. Put them before `style` again.');
      return code.replace(
        appended,
        `document.body.insertBefore(link, document.querySelector('body > [rel=stylesheet][href*="/style-"]'))`,
      );
    },
  },
  transformIndexHtml: {
    order: 'post',
    handler(page) {
      const [link = ''] = /<link rel="stylesheet".*?>/.exec(page) ?? [];
      return page.replace(link, '').replace('</body>', `${link}</body>`);
    },
  },
};

/** Lets the licences of icons, fonts and pictures go with them, beside those of the packages (`build.license`). */
const licences: Plugin = {
  name: 'licences',
  async generateBundle() {
    for (const [name, file] of [
      ['icons', 'assets/icons/LICENSES.txt'],
      ['letters', 'assets/letters/LICENSE.txt'],
      ['pictures', 'demo_shop/pictures/generated/LICENSES.txt'],
    ] as const)
      this.emitFile({ type: 'asset', fileName: `licences/${name}.txt`, source: await readFile(file) });
  },
};

export default defineConfig(({ mode }) => ({
  // The files in this folder keep their names, without a hash.
  publicDir: mode !== 'host' && 'assets/home_screen',
  plugins: [react(), mode !== 'host' && [styleLast, compressed], mode === 'production' && licences],
  // The built host contains all its packages. Otherwise only the colour package needs this to run in Node.js.
  ssr: { noExternal: mode === 'host' || [colorScience] },
  build: {
    emptyOutDir: true,
    target: 'es2023',
    // All browsers that the application supports know `modulepreload`.
    modulePreload: { polyfill: false },
    // The content security policy forbids fonts and scripts in `data:` addresses.
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 1000,
    license: { fileName: 'licences/packages.md' },
    ...builds[mode],
  },
  test: {
    include: ['{src,host,demo_shop}/**/*.test.{ts,tsx}'],
    // Long enough that no test fails only because the machine is busy.
    testTimeout: 90_000,
    silent: 'passed-only',
    // From Node.js 25 on, its own `localStorage`, which is empty, would hide the one of the simulated browser.
    execArgv: ['--no-experimental-webstorage'].filter((flag) => process.allowedNodeEnvironmentFlags.has(flag)),
    // happy-dom reports each canceled animation as an unhandled rejection, which browsers don't.
    onUnhandledError: ({ message }) => (message === 'The animation was canceled.' ? false : undefined),
    // Tests show editors as on a phone, where one page is seen at a time.
    environmentOptions: { happyDOM: { width: 400, height: 800 } },
    server: { deps: { inline: [colorScience] } },
  },
}));
