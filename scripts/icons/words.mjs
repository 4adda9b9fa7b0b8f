// Lists everyday words by which the search finds icons whose names don't contain them. Run by hand after a change to the
// lists of icon names:
//   cd scripts/icons && npm install --ignore-scripts && node words.mjs
import { readFileSync, writeFileSync } from 'node:fs';
import materialIcons from '@quasar/quasar-ui-qiconpicker/src/components/icon-set/material-icons.js';
import { runnerImport } from 'vite';

const names = new URL('../../src/catalogues/icons/names/', import.meta.url);
const { withUnderscores } = (await runnerImport(new URL('../iconNames.ts', names).pathname)).module;

/** A word in the names of more icons than this needs no entry: the search finds enough icons by name. */
const ENOUGH = 12;
/** A word that describes more icons than this, such as "control", is too vague to find one. */
const VAGUE = 12;

const file = (path) => readFileSync(new URL(path, import.meta.url), 'utf8');
const { icons: symbols } = materialIcons;
const awesome = JSON.parse(file('node_modules/@fortawesome/fontawesome-free/metadata/icon-families.json'));
const described = [
  ...symbols.map(({ name, tags = [] }) => [name, tags]),
  ...Object.entries(awesome)
    .filter(([, { familyStylesByLicense }]) => familyStylesByLicense.free.some(({ style }) => style !== 'brands'))
    .map(([name, { search }]) => [name.replaceAll('-', '_'), search.terms]),
];

const pictures = ['material', 'cupertino', 'fontAwesome', 'remix', 'fluent'].flatMap((set) =>
  readFileSync(new URL(`${set}.txt`, names), 'utf8')
    .trimEnd()
    .split('\n')
    .map((line) => line.split(/[ <]/)[0])
    .filter((name) => !/_(outlined|rounded|sharp)$/.test(name))
    .map(withUnderscores),
);
const namedAfter = new Map();
function countNamed(word) {
  if (!namedAfter.has(word)) namedAfter.set(word, pictures.filter((name) => name.includes(word)).length);
  return namedAfter.get(word);
}

const found = new Map();
for (const [name, words] of described) {
  if (countNamed(`_${name}_`) === 0) continue;
  for (const word of words.map((it) => String(it).toLowerCase())) {
    if (!/^[a-z]{3,}$/.test(word) || name.includes(word) || countNamed(word) > ENOUGH) continue;
    found.set(word, (found.get(word) ?? new Set()).add(name));
  }
}

const common = new Set(symbols.flatMap(({ tags = [] }) => tags));
const lines = [...found].sort().flatMap(([word, all]) => {
  // Lists only the shortest names: a search for "bell" finds "bell_slash", too.
  const shortest = [...all].filter((name) => ![...all].some((it) => it !== name && `_${name}_`.includes(`_${it}_`)));
  const isRare = shortest.length === 1 && !common.has(word);
  return isRare || shortest.length > VAGUE ? [] : `${[word, ...shortest].join(' ')}\n`;
});
writeFileSync(new URL('words.txt', names), lines.join(''));
