// Builds the application (`production`), its host, or the page of all components (`gallery`).
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { root } from './install.mjs';

const sources = ['src', 'host', 'demo_shop', 'assets', 'index.html', 'vite.config.ts', 'package-lock.json'];

function stateOfSources() {
  const state = createHash('sha256');
  for (const source of sources) {
    const path = resolve(root, source);
    if (!existsSync(path)) continue;
    const files = statSync(path).isDirectory() ? readdirSync(path, { recursive: true }) : [''];
    for (const file of files) {
      const { size, mtimeMs } = statSync(join(path, file));
      state.update(`${source}/${file} ${size} ${mtimeMs}\n`);
    }
  }
  return state.digest('hex');
}

/** Shows Vite's output only when the build fails. */
function buildOne(mode, folder) {
  return new Promise((done) => {
    const vite = spawn(process.execPath, ['node_modules/vite/bin/vite.js', 'build', '--mode', mode], {
      cwd: root,
      env: { ...process.env, BUILD_DIR: folder },
    });
    let output = '';
    vite.stdout.on('data', (text) => (output += text));
    vite.stderr.on('data', (text) => (output += text));
    vite.on('close', (status) => {
      if (status === 0) return done();
      console.error(output);
      process.exit(1);
    });
  });
}

export async function build(modes, folder) {
  await Promise.all(modes.map((mode) => buildOne(mode, folder)));
}

export async function buildIfChanged(folder) {
  const mark = join(folder, 'built-from');
  const state = stateOfSources();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === state) return;
  console.log('Building the application …');
  await build(['production', 'host'], folder);
  writeFileSync(mark, state);
}
