/** A parsed document is inert: no script of it runs and no picture of it loads. */
const parse = (html: string) => new DOMParser().parseFromString(html, 'text/html');

/** What parsing would change: markup, references, short codes, and white space before the first word. */
const needsParsing = /[<&[\r\0]|^\s/;

/** Markup and references that a site has escaped once more. A lone "<b>" is what somebody has written about. */
const isEscaped = /&(#\w+|[a-z]+\d*);|<(\/|!--|br\b|img\b)/i;

/** Stands where one line ends and the next begins; parsed text never has it. */
const LINE_END = '\0';

const separate = [
  'address, article, aside, blockquote, dd, div, dl, dt, figcaption, figure, footer, form, header, main, nav, section',
  'h1, h2, h3, h4, h5, h6, hr, li, ol, p, pre, table, caption, td, th, tr, ul, br',
].join();

/** Of a plug-in that isn't there to read them: `[gallery ids="1,2"]`, or `[row]` with its `[/row]`. */
const shortCode = /\[(\/?)([a-z][\w-]*)(\s+[\w-]+=[^\]]*)?\s*\/?\]/gi;

function wordsOf(html: string): string {
  const { body } = parse(html);
  for (const unseen of body.querySelectorAll('style, script')) unseen.remove();
  for (const element of body.querySelectorAll(separate)) {
    element.before(LINE_END);
    element.after(LINE_END);
  }
  const text = body.textContent ?? '';
  return text
    .replace(shortCode, (code, isEnd, name, settings) =>
      isEnd || settings || text.includes(`[/${name}]`) ? LINE_END : code,
    )
    .replace(/^\s*\0[\s\0]*|[\s\0]*\0\s*$/g, '')
    .replace(/\s*\0[\s\0]*/g, ' ');
}

/** The same names and prices are shown again and again. The oldest text makes room for the newest. */
const known = new Map<string, string>();
const MOST_KNOWN = 2000;

/** The words of an HTML text, in one line. Read twice where the site has escaped its markup once more. */
export function htmlToPlainText(html: string): string {
  if (!needsParsing.test(html)) return html;
  let words = known.get(html);
  if (words === undefined) {
    words = wordsOf(html);
    if (isEscaped.test(words)) words = wordsOf(words);
    if (known.size >= MOST_KNOWN) known.delete(known.keys().next().value!);
    known.set(html, words);
  }
  return words;
}
