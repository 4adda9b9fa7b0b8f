// Makes the application's icon fonts from published icon sets. Run by hand after a change to the lists of icon names:
//   cd scripts/icons && npm install && node build.mjs
import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { createFont, woff2 } from 'fonteditor-core';
import { runnerImport } from 'vite';
import { iconSets } from './sources.mjs';

const root = new URL('../../', import.meta.url);
const folder = new URL('assets/icons/', root);
const catalogue = async (file) => (await runnerImport(new URL(`src/catalogues/icons/${file}`, root).pathname)).module;
const { FIRST_CHARACTER, ICONS_PER_FONT } = await catalogue('glyph.ts');
const { readIconNames, readSizedIconNames } = await catalogue('iconNames.ts');
const { editorIconNames, firstIconNames } = await catalogue('editorIconNames.ts');

const EM = 1024;
const DATE = Date.UTC(2026, 0);

/** Writes a set's fonts and style sheet. A test compares the hash of the icons' names in it with the lists. */
function writeFonts(file, set, names, outlineOf) {
  const outlines = names.map((name) => {
    const outline = outlineOf(name);
    if (!outline) throw new Error(`${set}: no published icon is called ${name}`);
    return outline;
  });
  let styles = `/* ${createHash('sha1').update(names.join()).digest('hex')} */\n`;
  for (let font = 0; font * ICONS_PER_FONT < outlines.length; font++) {
    const part = outlines.slice(font * ICONS_PER_FONT, (font + 1) * ICONS_PER_FONT);
    writeFileSync(new URL(`${file}-${font}.woff2`, folder), fontFile(`${set} ${font}`, part));
    styles += `@font-face {
  font-family: '${set} ${font}';
  src: url('${file}-${font}.woff2') format('woff2');
  font-display: block;
}
`;
  }
  writeFileSync(new URL(`${file}.css`, folder), styles);
}

function fontFile(family, outlines) {
  const glyphs = new Map();
  outlines.forEach((outline, index) => {
    const character = FIRST_CHARACTER + index;
    const glyph = glyphs.get(outline);
    if (glyph) glyph.unicode.push(character);
    else glyphs.set(outline, { unicode: [character], ...inSquare(outline) });
  });
  const font = createFont();
  const data = font.get();
  data.glyf = [{ name: '.notdef', advanceWidth: 0, contours: [] }, ...glyphs.values()];
  // Browsers refuse a font without `maxZones`.
  data.maxp.maxZones = 2;
  // With a fixed date, a font's file changes only when its icons do.
  Object.assign(data.head, { unitsPerEm: EM, created: DATE, modified: DATE });
  Object.assign(data.hhea, { ascent: EM, descent: 0, lineGap: 0 });
  Object.assign(data['OS/2'], {
    sTypoAscender: EM,
    sTypoDescender: 0,
    sTypoLineGap: 0,
    usWinAscent: EM,
    usWinDescent: 0,
  });
  Object.assign(data.name, { fontFamily: family, fullName: family, postScriptName: family.replaceAll(' ', '') });
  font.set(data);
  return woff2.encode(font.write({ type: 'ttf', toBuffer: true }));
}

function inSquare({ contours, em, left, bottom }) {
  const scaled = (length) => Math.round((length * EM) / em);
  const placed = contours.map((contour) =>
    contour.map(({ x, y, onCurve }) => ({ x: scaled(x + left), y: scaled(y + bottom), onCurve })),
  );
  const across = placed.flat().map(({ x }) => x);
  const upwards = placed.flat().map(({ y }) => y);
  return {
    contours: placed,
    advanceWidth: EM,
    leftSideBearing: Math.min(...across),
    xMin: Math.min(...across),
    xMax: Math.max(...across),
    yMin: Math.min(...upwards),
    yMax: Math.max(...upwards),
  };
}

const sets = {
  material: ['Material Icons', readIconNames],
  cupertino: ['Cupertino Icons', readIconNames],
  fontAwesome: ['Font Awesome', readIconNames],
  remix: ['Remix Icons', readIconNames],
  fluent: ['FluentUI Icons', readSizedIconNames],
};
for (const [file, [title, read]] of Object.entries(sets)) {
  const text = readFileSync(new URL(`src/catalogues/icons/names/${file}.txt`, root), 'utf8');
  const identifiers = read(text).map(({ identifier }) => identifier);
  writeFonts(file, title, identifiers, iconSets[file]);
}
const editorIcon = (name) => {
  const [set, identifier] = name.includes('.') ? name.split('.') : ['material', name];
  return iconSets[set](identifier);
};
writeFonts('first', 'First Icons', firstIconNames, editorIcon);
writeFonts('editor', 'Editor Icons', editorIconNames, editorIcon);
