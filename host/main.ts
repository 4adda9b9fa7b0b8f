import { join } from 'node:path';
import { appPages } from './appPages';
import { run } from './run';

await run(appPages(join(import.meta.dirname, '../app')));
