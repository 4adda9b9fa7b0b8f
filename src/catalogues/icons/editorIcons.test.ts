import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { editorIcon, editorIconNames } from './editorIcons';

test('the font holds a picture for every name', () => {
  const styles = readFileSync('assets/icons/editor.css', 'utf8');
  const last = editorIcon(editorIconNames.at(-1)!).character.codePointAt(0)!;
  expect(styles).toContain(`unicode-range: U+e000-${last.toString(16)};`);
});
