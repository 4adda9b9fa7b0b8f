import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { editorIconNames, firstIconNames } from './editorIconNames';

test.for([
  ['first', firstIconNames],
  ['editor', editorIconNames],
] as const)('the font of the %s icons was made for the present list', ([file, names]) => {
  const list = createHash('sha1').update(names.join()).digest('hex');
  expect(readFileSync(`assets/icons/${file}.css`, 'utf8'), 'run scripts/icons/build.mjs').toContain(list);
});
