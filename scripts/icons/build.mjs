// Makes the icon fonts of the application out of the published icon sets. Run by hand after a list of names has changed:
//   cd scripts/icons && npm install && node build.mjs
import { readFileSync, writeFileSync } from 'node:fs';
import { createFont, woff2 } from 'fonteditor-core';
import { runnerImport } from 'vite';
import { iconSets } from './sources.mjs';

const root = new URL('../../', import.meta.url);
const folder = new URL('assets/icons/', root);
const catalogue = async (file) => (await runnerImport(`src/catalogues/icons/${file}`)).module;
const { FIRST_CHARACTER } = await catalogue('glyph.ts');
const { readIconNames, readSizedIconNames } = await catalogue('iconNames.ts');
const { editorIconNames } = await catalogue('editorIconNames.ts');

const EM = 1024;

function outlineOf(set, identifier) {
  const outline = iconSets[set](identifier);
  if (!outline) throw new Error(`The set ${set} has no ${identifier}`);
  return outline;
}

/**
 * Writes `NAME.css` and its font files, in which the pictures stand at successive characters.
 * A browser fetches only the files whose characters it draws.
 */
function writeFamily(name, family, outlines, iconsPerFile) {
  let styles = '';
  for (let start = 0; start < outlines.length; start += iconsPerFile) {
    const part = outlines.slice(start, start + iconsPerFile);
    const file = outlines.length > iconsPerFile ? `${name}-${start}.woff2` : `${name}.woff2`;
    const first = FIRST_CHARACTER + start;
    const last = first + part.length - 1;
    writeFileSync(new URL(file, folder), fontFile(family, first, part));
    styles += `@font-face {
  font-family: '${family}';
  src: url('${file}') format('woff2');
  font-display: block;
  unicode-range: U+${first.toString(16)}-${last.toString(16)};
}
`;
  }
  writeFileSync(new URL(`${name}.css`, folder), styles);
}

/** Names that share a picture share its outline. */
function fontFile(family, first, outlines) {
  const glyphs = new Map();
  outlines.forEach((outline, index) => {
    const glyph = glyphs.get(outline);
    if (glyph) glyph.unicode.push(first + index);
    else glyphs.set(outline, { unicode: [first + index], ...inSquare(outline) });
  });
  const font = createFont();
  const data = font.get();
  data.glyf = [{ name: '.notdef', advanceWidth: 0, contours: [] }, ...glyphs.values()];
  data.maxp.maxZones = 2;
  Object.assign(data.head, { unitsPerEm: EM, created: 0, modified: 0 });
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

const ICONS_PER_FILE = 512;

const families = [
  { name: 'material', font: 'Material Icons' },
  { name: 'cupertino', font: 'Cupertino Icons' },
  { name: 'fontAwesome', font: 'Font Awesome' },
  { name: 'remix', font: 'Remix Icons' },
  { name: 'fluent', font: 'FluentUI Icons', read: readSizedIconNames },
];
for (const { name, font, read = readIconNames } of families) {
  const names = read(readFileSync(new URL(`src/catalogues/icons/names/${name}.txt`, root), 'utf8'));
  const outlines = names.map(({ identifier }) => outlineOf(name, identifier));
  writeFamily(name, font, outlines, ICONS_PER_FILE);
}

const editorOutlines = editorIconNames.map((name) =>
  outlineOf(...(name.includes('.') ? name.split('.') : ['material', name])),
);
writeFamily('editor', 'Editor Icons', editorOutlines, editorOutlines.length);
