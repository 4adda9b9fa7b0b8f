// Splits the Latin font of Roboto in two files: the letters of English, which every start needs, and the others.
//   cd scripts/roboto && npm install && node build.mjs
import { readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const root = new URL('../../', import.meta.url);
const published = new URL('node_modules/@fontsource-variable/roboto/', root);
const keepFeatures = ['ccmp', 'kern', 'liga', 'locl', 'mark', 'tnum'];

const range = (first, last = first) => Array.from({ length: last - first + 1 }, (_, index) => first + index);
const hex = (code) => code.toString(16).toUpperCase().padStart(4, '0');

/** `read` turns a CSS `unicode-range` into character codes, and `write` turns them back. */
const read = (ranges) =>
  ranges.split(',').flatMap((part) =>
    range(
      ...part
        .replace('U+', '')
        .split('-')
        .map((code) => Number.parseInt(code, 16)),
    ),
  );
function write(codes) {
  const firsts = codes.filter((code) => !codes.includes(code - 1));
  const lasts = codes.filter((code) => !codes.includes(code + 1));
  return firsts.map((code, index) => `U+${hex(code)}${lasts[index] > code ? `-${hex(lasts[index])}` : ''}`).join(', ');
}

const faces = readFileSync(new URL('wght.css', published), 'utf8').match(/@font-face.*?}/gs);
const face = faces.find((each) => each.includes('/roboto-latin-wght'));
const [file] = /files.*?woff2/.exec(face);
const unicodeRange = /unicode-range: (.*?);/;
const latin = read(unicodeRange.exec(face)[1]);
const english = [...range(0x20, 0x7e), ...[...'£©·×–—‘’“”•…€'].map((letter) => letter.codePointAt(0))];
const parts = { english, latin: latin.filter((code) => !english.includes(code)) };

// The files for other alphabets stay as published. The whole Latin file must go, or browsers would load it, too.
const styles = faces
  .filter((each) => each !== face)
  .map((each) => each.replace('./files', '@fontsource-variable/roboto/files'));
for (const [name, codes] of Object.entries(parts)) {
  const font = await subsetFont(readFileSync(new URL(file, published)), String.fromCodePoint(...codes), {
    targetFormat: 'woff2',
    keepFeatures,
  });
  writeFileSync(new URL(`assets/letters/roboto-${name}.woff2`, root), font);
  styles.push(
    face.replace(`./${file}`, `./roboto-${name}.woff2`).replace(unicodeRange, `unicode-range: ${write(codes)};`),
  );
}
writeFileSync(
  new URL('assets/letters/roboto.css', root),
  `/* Made by scripts/roboto/build.mjs. */\n${styles.join('\n')}\n`,
);
