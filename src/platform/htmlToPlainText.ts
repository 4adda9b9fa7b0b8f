/** A parsed document is inert: no script of it runs and no picture of it loads. */
const parse = (html: string) => new DOMParser().parseFromString(html, 'text/html');

/** A lone "<b>" is none: somebody has written about it. */
const markup = /&(#\w+|[a-z]+\d*);|<(\/|!--|(p|div|br|img|li|h\d)\b|\w+\s[^>]*=)/i;

/** Of a plug-in that isn't there to read it: `[gallery ids="1,2"]`, or `[row]` with its `[/row]`. */
const shortCode = /\[(\/?)([a-z][\w-]*)(\s+[\w-]+=[^\]]*)?\s*\/?\]/gi;

const withoutShortCodes = (html: string) =>
  html.replace(shortCode, (code, isEnd, name, settings) =>
    isEnd || settings || html.includes(`[/${name}]`) ? '<br>' : code,
  );

const lines = [
  'address, article, aside, blockquote, dd, div, dl, dt, figcaption, figure, footer, form, header, main, nav, section',
  'h1, h2, h3, h4, h5, h6, hr, li, ol, p, pre, table, caption, td, th, tr, ul, br',
].join();

/** Stands where one line ends and the next begins; parsed text never has it. */
const LINE_END = '\0';

function wordsOf(html: string): string {
  const { body } = parse(html);
  for (const unseen of body.querySelectorAll('style, script')) unseen.remove();
  for (const line of body.querySelectorAll(lines)) {
    line.before(LINE_END);
    line.after(LINE_END);
  }
  return (body.textContent ?? '').replace(/^\s*\0[\s\0]*|[\s\0]*\0\s*$/g, '').replace(/\s*\0[\s\0]*/g, ' ');
}

/** The same names and prices are shown again and again. The oldest text makes room for the newest. */
const known = new Map<string, string>();
const MAX_KNOWN = 2000;

/** The words of a text that may be HTML, in one line. Some sites escape their markup once more. */
export function htmlToPlainText(html: string): string {
  if (!/[<&[]/.test(html)) return html.trimStart();
  let words = known.get(html);
  if (words === undefined) {
    words = withoutShortCodes(html);
    for (let times = 0; times < 2 && markup.test(words); times++) words = wordsOf(words);
    if (known.size >= MAX_KNOWN) known.delete(known.keys().next().value!);
    known.set(html, words);
  }
  return words;
}
