// Checks the imports between rooms: a room may import from those above it in this list, never from those below.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';

const rooms = [
  'platform',
  'catalogues',
  'toolkit',
  'theming',
  'model',
  'theme_store',
  'api',
  'app_context',
  'blocks/preview',
  'editor_kit',
  'blocks/editor',
  'designer',
  'theme_editor',
  'app',
];
const withoutViews = ['theming', 'model', 'theme_store', 'api'];

const source = resolve(import.meta.dirname, '../src');
// Browser tests may import from every room, since they use the whole application.
const files = readdirSync(source, { recursive: true }).filter((file) => /(?<!\.browser)\.tsx?$/.test(file));
const roomOf = (file) => rooms.findIndex((room) => file.startsWith(`${room}/`));

const wrong = [];
for (const file of files) {
  const room = roomOf(file);
  if (room < 0) continue; // main.tsx may import from every room
  const text = readFileSync(join(source, file), 'utf8');
  for (const [, target] of text.matchAll(/(?:from|import)\s*\(?\s*'([^']+)'/g)) {
    if (target.startsWith('.')) {
      const path = relative(source, resolve(source, dirname(file), target));
      if (path.startsWith('..')) {
        if (!path.startsWith('../assets/')) wrong.push(`${file} reaches outside src: ${target}`);
      } else if (roomOf(path) > room) {
        wrong.push(`${file} (${rooms[room]}) may not know ${path}`);
      }
    } else if (/^react($|\/|-)/.test(target) && withoutViews.includes(rooms[room])) {
      wrong.push(`${file}: ${rooms[room]}/ holds no views, so it can't use ${target}`);
    }
  }
}
if (wrong.length > 0) {
  console.error(wrong.join('\n'));
  process.exit(1);
}
console.log(`${files.length} files keep to their rooms`);
