// Finds the outline of each icon in the published icon sets, by the icon's identifier.
import { readFileSync } from 'node:fs';
import { createFont, woff2 } from 'fonteditor-core';

// The font sets are read while this module loads, and WOFF2 decoding needs its WebAssembly module
// ready by then. The top-level await also holds back importing modules until it is.
await woff2.init();

const file = (path) => readFileSync(new URL(path, import.meta.url));
const json = (path) => JSON.parse(file(path));

/** The outlines in a font, by character and by glyph name, each centred in a square of one em. */
function readFont(path) {
  const sfnt = path.endsWith('.woff2')
    ? Buffer.from(woff2.decode(file(`node_modules/${path}`)))
    : file(`node_modules/${path}`);
  // An OpenType file begins with "OTTO" when its outlines are CFF, which the file extension alone
  // doesn't show.
  const type = sfnt.toString('latin1', 0, 4) === 'OTTO' ? 'otf' : 'ttf';
  const { glyf, head, hhea } = createFont(sfnt, { type, compound2simple: true }).get();
  const outlines = new Map();
  for (const glyph of glyf) {
    // The offsets move the glyph from its own origin into the square. With an em of 1000, an
    // ascent of 900 and a descent of -200, the bottom is (1000 - 900 + 200) / 2 = 150, so the line
    // from -200 to 900 lands on -50 to 1050, evenly around the square.
    const outline = {
      contours: glyph.contours ?? [],
      em: head.unitsPerEm,
      left: (head.unitsPerEm - glyph.advanceWidth) / 2,
      bottom: (head.unitsPerEm - hhea.ascent - hhea.descent) / 2,
    };
    outlines.set(glyph.name, outline);
    // Code points are numbers and glyph names are strings, so both fit in one map without
    // clashing.
    for (const character of glyph.unicode ?? []) outlines.set(character, outline);
  }
  return outlines;
}

/** Reads the code points of icons from a style sheet, as in `.ri-home-fill:before { content: "\ee1b" }`. */
function readCodePoints(path, pattern) {
  const entries = file(`node_modules/${path}`).toString().matchAll(pattern);
  // The pattern must have the g flag and capture the name first, then the hexadecimal digits:
  // "ee1b" becomes 60955.
  return new Map([...entries].map(([, name, hex]) => [name, Number.parseInt(hex, 16)]));
}

/**
 * The position of a word is its value, from 0 for "zero" to 24 for "twenty_four", so the order
 * matters.
 */
const numbers = `zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen
  seventeen eighteen nineteen twenty twenty_one twenty_two twenty_three twenty_four`.split(/\s+/);

/** Turns `threed_rotation` into `3d_rotation`: identifiers can't begin with a digit, but names in the icon set do. */
function withDigits(identifier) {
  const joined = identifier.replace(/^threesixty/, '360').replace(/^threed/, '3d');
  // The last match wins because longer numbers come later: `twenty_four_mp` becomes `24mp`, where
  // the first match, "twenty", would give `20four_mp`.
  const word = numbers.findLast((number) => joined.startsWith(`${number}_`));
  return word ? numbers.indexOf(word) + joined.slice(word.length + 1) : joined;
}

function material() {
  const codePoints = readCodePoints('material-icons/css/_codepoints.scss', /"(\w+)": (\w+)/g);
  const fonts = {
    '': readFont('material-icons/iconfont/material-icons.woff2'),
    _outlined: readFont('material-icons/iconfont/material-icons-outlined.woff2'),
    _rounded: readFont('material-icons/iconfont/material-icons-round.woff2'),
    _sharp: readFont('material-icons/iconfont/material-icons-sharp.woff2'),
  };
  return (identifier) => {
    const [, name, style] = /^(.*?)_?(_outlined|_rounded|_sharp|)$/.exec(identifier);
    // Applies to these whole names only: `copy` becomes `content_copy`, but `copy_all` stays as it
    // is.
    const icon = name.replace(/^(?=(copy|cut|paste)$)/, 'content_');
    // The plain name goes first, so a published name that really begins with a number word isn't
    // rewritten.
    return fonts[style].get(codePoints.get(icon) ?? codePoints.get(withDigits(icon)));
  };
}

function cupertino() {
  const current = readFont('framework7-icons/fonts/Framework7Icons-Regular.woff2');
  const former = readFont('ionicons/fonts/ionicons.ttf');
  const formerCodePoints = readCodePoints('ionicons/css/ionicons.css', /\.(ion-[\w-]+):before { content: "\\(\w+)"/g);
  const renamed = json('cupertino.json');
  return (identifier) => {
    const name = renamed[identifier] ?? identifier;
    // The current font is searched by glyph name, the former one by code point, whose names keep
    // their "ion-" prefix.
    return current.get(name) ?? former.get(formerCodePoints.get(name));
  };
}

function fontAwesome() {
  const fonts = {
    solid: readFont('@fortawesome/fontawesome-free/webfonts/fa-solid-900.woff2'),
    regular: readFont('@fortawesome/fontawesome-free/webfonts/fa-regular-400.woff2'),
    brands: readFont('@fortawesome/fontawesome-free/webfonts/fa-brands-400.woff2'),
  };
  const icons = new Map();
  const entries = Object.entries(json('node_modules/@fortawesome/fontawesome-free/metadata/icon-families.json'));
  const add = (name, icon) => icons.set(name.replaceAll('-', ''), icon);
  // Current names are added last, since one may be the former name of another icon.
  for (const [, icon] of entries) for (const former of icon.aliases?.names ?? []) add(former, icon);
  for (const [name, icon] of entries) add(name, icon);
  return (identifier) => {
    const [, solid, name] = /^(solid(?=[A-Z]))?(.*)$/.exec(identifier);
    const icon = icons.get(name.replace('fiveHundred', '500').toLowerCase());
    const published = icon.familyStylesByLicense.free.map(({ style }) => style);
    // Without the "solid" prefix, the outlined style wins wherever it is free: `heart` is regular
    // if published so, and `solidHeart` is solid.
    const style = solid ?? ['regular', 'brands', 'solid'].find((known) => published.includes(known));
    return fonts[style].get(Number.parseInt(icon.unicode, 16));
  };
}

function remix() {
  const font = readFont('remixicon/fonts/remixicon.woff2');
  const codePoints = readCodePoints('remixicon/fonts/remixicon.css', /\.ri-([\w-]+):before { content: "\\(\w+)"/g);
  return (identifier) => {
    // The numbers must be replaced while the underscores are still there: `twenty_four_hours_fill`
    // becomes `24-hours-fill`.
    const name = identifier.replace('twenty_four', '24').replace('four_k', '4k').replaceAll('_', '-');
    return font.get(codePoints.get(name));
  };
}

function fluent() {
  const folder = '@fluentui/react-icons/lib-cjs/utils/fonts/FluentSystemIcons';
  const [regular, filled] = ['Regular', 'Filled'].map((style) => ({
    font: readFont(`${folder}-${style}.woff2`),
    codePoints: new Map(
      Object.entries(json(`node_modules/${folder}-${style}.json`)).map(([name, code]) => [name.toLowerCase(), code]),
    ),
  }));
  return (identifier) => {
    const { font, codePoints } = identifier.endsWith('_filled') ? filled : regular;
    // The style stays in the key, so `home_filled` looks up `homefilled`.
    return font.get(codePoints.get(identifier.replaceAll('_', '')));
  };
}

export const iconSets = {
  material: material(),
  cupertino: cupertino(),
  fontAwesome: fontAwesome(),
  remix: remix(),
  fluent: fluent(),
};
