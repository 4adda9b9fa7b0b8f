/** A parsed document is inert: no script of it runs and no picture of it loads. */
const parse = (html: string) => new DOMParser().parseFromString(html, 'text/html');

/** What parsing would change: markup, references, and white space before the first word. */
const needsParsing = /[<&\r\0]|^\s/;

/** The words of an HTML text. Read twice, since some sites escape their markup once more. */
export function htmlToPlainText(html: string): string {
  if (!needsParsing.test(html)) return html;
  return parse(parse(html).body.textContent ?? '').documentElement.textContent ?? '';
}
