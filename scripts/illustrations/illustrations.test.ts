/*
 * Each file that illustrationAssets lists must exist on disk and pass two pattern checks on its
 * text.
 */
import { existsSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { illustrationAssets } from '../../src/theme_editor/showcase/illustrations/illustrationAssets';

it('draws every illustration so that it can be shown in any color, many times on one page', () => {
  // Faults are gathered before comparing, so that one run names every failing file.
  const faults = illustrationAssets.flatMap((asset) => {
    const file = new URL(`../../${asset}`, import.meta.url);
    if (!existsSync(file)) return [`${asset} is missing`];
    const picture = readFileSync(file, 'utf8');
    // The accent becomes a CSS property, which takes no further digits for its alpha.
    const isTinted = /"#6c63ff"/.test(picture) && !/#6c63ff[^"]|#6C63FF/.test(picture);
    // Ids and style rules count for a whole page, so inlined copies could clash.
    const isAlone = !/\bid=|<style|url\(|href/.test(picture);
    return isTinted && isAlone ? [] : [asset];
  });
  expect(faults).toEqual([]);
});
