import { mkdirSync, mkdtempSync, readdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { lockFolder } from './lockFolder';

test.each([
  ['a new folder', []],
  ['a folder in which hosts were killed', ['host-9.socket', 'host-10.socket']],
])('of many hosts that start at once over %s, one gets it', async (_which, left) => {
  // The path of this folder alone is longer than the path of a socket may be.
  const folder = join(mkdtempSync(join(tmpdir(), 'vantaro-')), 'a'.repeat(120));
  mkdirSync(folder);
  for (const socket of left) writeFileSync(join(folder, socket), '');
  const taken = await Promise.all(Array.from({ length: 20 }, () => lockFolder(folder)));
  expect(taken.filter(Boolean)).toHaveLength(1);
  expect(await lockFolder(folder)).toBe(false);
  expect(readdirSync(folder)).toHaveLength(1);
});
