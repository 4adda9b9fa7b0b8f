/** A parsed document is inert: no script of it runs and no picture of it loads. */
const parse = (html: string) => new DOMParser().parseFromString(html, 'text/html');

/** What parsing would change: markup, references, and white space before the first word. */
const needsParsing = /[<&\r\0]|^\s/;

/** The same names and prices are shown again and again. The oldest text makes room for the newest. */
const known = new Map<string, string>();
const MOST_KNOWN = 2000;

/** The words of an HTML text. Read twice, since some sites escape their markup once more. */
export function htmlToPlainText(html: string): string {
  if (!needsParsing.test(html)) return html;
  let words = known.get(html);
  if (words === undefined) {
    words = parse(html).body.textContent ?? '';
    if (needsParsing.test(words)) words = parse(words).documentElement.textContent ?? '';
    if (known.size >= MOST_KNOWN) known.delete(known.keys().next().value!);
    known.set(html, words);
  }
  return words;
}
