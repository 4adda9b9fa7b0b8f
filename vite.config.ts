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

/** Of this package one class is used. It doesn't say that it can be taken apart, so all of it would be bundled. */
const treeshake = { moduleSideEffects: [{ test: new RegExp(colorScience), sideEffects: false }] };

/** What opens from the pages of the editors. It comes when the first of them has been seen for a moment. */
const restOfEditors = new RegExp(
  `/(${[
    ...['AddLayoutsPage', 'BlockChildrenList', 'BlockList', 'ChildPictures', 'ReorderChildrenPage'],
    ...['CategoryPickerPage', 'FontPickerPage', 'IconPickerPage', 'ListPickerPage', 'LinkTargetPicker'],
    ...['EntriesPage', 'PopupMenu', 'SessionWebViewPage'],
  ].join('|')}).tsx$`,
);

/**
 * What the first screen needs is together, and so are what editors need and what draws the blocks that not every page has:
 * one of several dozen small ones would wait for the next, and compress less.
 */
const chunks: Rolldown.CodeSplittingOptions = {
  groups: [
    // Apart, since browsers read two files at once, and keep this one when an update changes only the application.
    { name: 'libraries', tags: ['$initial'], test: /node_modules.*js$/, priority: 4 },
    { name: 'first', tags: ['$initial'], priority: 3 },
    // What makes foreign HTML harmless is large.
    { name: 'previews', test: /blocks\/preview\/(?!.*html).*Previews\.ts$/, priority: 2 },
    { name: 'editing', test: /blocks\/editor\/openEditors\.tsx$/, priority: 2 },
    { name: 'rest', test: restOfEditors, priority: 1 },
    { name: 'style', test: /\.css$/ },
  ],
};

/** `vite build` makes the application, and with `--mode` the host or the page of all components, which users never get. */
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

/** Compressed once here instead of at each visit. Browsers take nothing better than gzip over plain http. */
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
 * The first picture of the application is drawn before its style sheet has come.
 * Those that come later override it, and last of all comes `style`: pages override the components that they use.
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

export default defineConfig(({ mode }) => ({
  // Files that keep their names.
  publicDir: mode !== 'host' && 'assets/home_screen',
  plugins: [react(), mode !== 'host' && [styleLast, compressed]],
  // The built host needs nothing but Node.js, and Node.js can't load this package as it is.
  ssr: { noExternal: mode === 'host' || [colorScience] },
  build: {
    emptyOutDir: true,
    target: 'es2023',
    // Each browser that the application is for knows it.
    modulePreload: { polyfill: false },
    // The content security policy allows fonts and scripts from files only.
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 1000,
    ...builds[mode],
  },
  test: {
    include: ['{src,host,demo_shop}/**/*.test.{ts,tsx}'],
    testTimeout: 30_000,
    silent: 'passed-only',
    // Editors are tried as on a phone, where one page is seen at a time.
    environmentOptions: { happyDOM: { width: 400, height: 800 } },
    server: { deps: { inline: [colorScience] } },
  },
}));
