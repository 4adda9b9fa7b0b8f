// Installs and builds what is missing, then serves the application until it is stopped.
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { buildIfChanged } from './build.mjs';
import { install, root } from './install.mjs';

install({ withTools: false });
const folder = resolve(root, process.env.BUILD_DIR ?? 'dist');
await buildIfChanged(folder);
await import(pathToFileURL(resolve(folder, 'host/main.js')));
