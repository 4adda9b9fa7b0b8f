/** Parses HTML without running its scripts or loading its pictures. */
const parse = (html: string) => new DOMParser().parseFromString(html, 'text/html');

/** Recognises HTML. A lone "<b>" isn't enough, since a text may be about HTML. */
const markup = /&(#\w+|[a-z]+\d*);|<(\/|!--|(p|div|br|img|li|h\d)\b|\w+\s[^<>]*=)/i;

/** Short codes such as `[gallery ids="1,2"]` or `[row]…[/row]`, which only a plug-in on the site could replace. */
const shortCode = /\[(\/?)([a-z][\w-]*)(?:(\s+[\w-]+=[^[\]]*)|\s*\/?)\]/gi;

const withoutShortCodes = (html: string) =>
  html.replace(shortCode, (code, isEnd, name, settings) =>
    isEnd || settings || html.includes(`[/${name}]`) ? '<br>' : code,
  );

const lines = [
  'address, article, aside, blockquote, dd, div, dl, dt, figcaption, figure, footer, form, header, main, nav, section',
  'h1, h2, h3, h4, h5, h6, hr, li, ol, p, pre, table, caption, td, th, tr, ul, br',
].join();

/** Marks the borders between lines, since parsed HTML never contains this character. */
const LINE_END = '\0';

function wordsOf(html: string): string {
  const { body } = parse(html);
  for (const unseen of body.querySelectorAll('style, script')) unseen.remove();
  for (const line of body.querySelectorAll(lines)) {
    line.before(LINE_END);
    line.after(LINE_END);
  }
  const text = body.textContent ?? '';
  const written = text.replace(/[\s\0]+/g, (gap) => (gap.includes(LINE_END) ? LINE_END : gap));
  return written.split(LINE_END).filter(Boolean).join(' ');
}

/** A cache, since the same names and prices are shown again and again. When it is full, the oldest text is dropped. */
const known = new Map<string, string>();
const MAX_KNOWN = 2000;

/** Turns a text that may be HTML into one line of plain text. Some sites escape their HTML twice. */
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
