// Turns the letters of the demo shop's banners into outlines, so that they look the same on every device: `cd
// scripts/lettering && npm install && node build.mjs`
import { readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import opentype from 'opentype.js';

const letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789 &%$.,'’-–!?+";
const files = {
  serif: 'dm-serif-display/files/dm-serif-display-latin-400-normal.woff',
  sans: 'dm-sans/files/dm-sans-latin-600-normal.woff',
};

function alphabet(file) {
  const font = opentype.parse(new Uint8Array(readFileSync(file)).buffer);
  const unit = 100 / font.unitsPerEm;
  const glyphs = [...letters].map((letter) => [letter, font.charToGlyph(letter)]);
  const kerning = glyphs.flatMap(([first, left]) =>
    glyphs
      .map(([second, right]) => [first + second, Math.round(font.getKerningValue(left, right) * unit * 10) / 10])
      .filter(([, distance]) => Math.abs(distance) >= 0.5),
  );
  const outlines = glyphs.map(([letter, glyph]) => [
    letter,
    { width: Math.round(glyph.advanceWidth * unit * 10) / 10, path: glyph.getPath(0, 0, 100).toPathData(1) },
  ]);
  return { letters: Object.fromEntries(outlines), kerning: Object.fromEntries(kerning) };
}

const folder = join(dirname(fileURLToPath(import.meta.url)), 'node_modules/@fontsource');
const alphabets = Object.fromEntries(Object.entries(files).map(([name, file]) => [name, alphabet(join(folder, file))]));
writeFileSync(
  new URL('../../demo_shop/pictures/generated/lettering.json', import.meta.url),
  `${JSON.stringify(alphabets)}\n`,
);
