import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { editorIconNames } from './editorIconNames';
import { editorIcon } from './editorIcons';

test('the font holds a picture for every name', () => {
  const styles = readFileSync('assets/icons/editor.css', 'utf8');
  const last = editorIcon(editorIconNames.at(-1)!).character.codePointAt(0)!;
  expect(styles).toContain(`unicode-range: U+f0000-${last.toString(16)};`);
});
