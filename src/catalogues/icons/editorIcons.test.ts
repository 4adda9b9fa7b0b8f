import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { editorIconNames } from './editorIconNames';

test('the font was made for the present list', () => {
  const list = createHash('sha1').update(editorIconNames.join()).digest('hex');
  expect(readFileSync('assets/icons/editor.css', 'utf8'), 'run scripts/icons/build.mjs').toContain(list);
});
