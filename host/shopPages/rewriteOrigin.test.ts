import { expect, test } from 'vitest';
import { preparePage } from './preparePage';
import { rewriteOrigin } from './rewriteOrigin';

const shop = new URL('https://shop.example');
const own = new URL('http://localhost:4601');

test.each([
  ['a link', '<a href="https://shop.example/a">', '<a href="http://localhost:4601/a">'],
  ['its end', 'See https://shop.example.', 'See http://localhost:4601.'],
  ['without a scheme', 'url(//shop.example/a.png)', 'url(//localhost:4601/a.png)'],
  ['JSON', String.raw`"https:\/\/shop.example\/a"`, String.raw`"http:\/\/localhost:4601\/a"`],
  ['JSON in JSON', String.raw`\"https:\\\/\\\/shop.example`, String.raw`\"http:\\\/\\\/localhost:4601`],
  ['escaped signs', String.raw`https:\u002F\u002Fshop.example`, String.raw`http:\u002F\u002Flocalhost:4601`],
  ['a form', 'to=https%3A%2F%2Fshop.example%2Fa', 'to=http%3A%2F%2Flocalhost%3A4601%2Fa'],
  ['a quoted link in a form', 'a%22https%3A%2F%2Fshop.example%22', 'a%22http%3A%2F%2Flocalhost%3A4601%22'],
  ['in small letters', 'to=https%3a%2f%2fshop.example', 'to=http%3a%2f%2flocalhost%3a4601'],
  ['JSON in a form', 'it=https%3A%5C%2F%5C%2Fshop.example', 'it=http%3A%5C%2F%5C%2Flocalhost%3A4601'],
  ['an address in an address', 'to=https%253A%252F%252Fshop.example', 'to=http%253A%252F%252Flocalhost%253A4601'],
  ['HTML signs', 'https:&#x2F;&#x2F;shop.example', 'http:&#x2F;&#x2F;localhost:4601'],
  ['another shop', 'https://shop.example.org https://my-shop.example https://shop.example:8080', null],
  ['another scheme', 'http://shop.example HTTPS://SHOP.example', null],
  ['no address', 'write to info@shop.example', null],
])('%s: the shop’s origin is exchanged as it is written, and back', (_what, text, moved) => {
  expect(rewriteOrigin(shop, own)(text)).toBe(moved ?? text);
  expect(rewriteOrigin(own, shop)(moved ?? text)).toBe(text);
});

test('a shop with a port of its own', () => {
  const other = new URL('http://127.0.0.1:5000');
  const text = 'http://127.0.0.1:5000/ http%3A%2F%2F127.0.0.1%3A5000 http://127.0.0.1:50001/ http://127.0.0.1/';
  const moved = 'http://localhost:4601/ http%3A%2F%2Flocalhost%3A4601 http://127.0.0.1:50001/ http://127.0.0.1/';
  expect(rewriteOrigin(other, own)(text)).toBe(moved);
  expect(rewriteOrigin(own, other)(moved)).toBe(text);
});

const script = '<script src="/vantaro-page.js"></script>';
test.each([
  [
    '<!doctype html><html><head lang="en"><title>a</title>',
    `<!doctype html><html><head lang="en">${script}<title>a</title>`,
  ],
  ['<!-- a --><!doctype html><header>a</header>', `<!-- a --><!doctype html>${script}<header>a</header>`],
  ['<head><script src="a" integrity="b"></script>', `<head>${script}<script src="a" data-was="b"></script>`],
  [
    '<head><meta http-equiv="Content-Security-Policy" content="a">',
    `<head>${script}<meta data-was="Content-Security-Policy" content="a">`,
  ],
  [
    '<head><meta name="referrer" content="no-referrer">',
    `<head>${script}<meta data-was="referrer" content="no-referrer">`,
  ],
  // The text field holds a post that is being edited.
  ['<head><textarea><link integrity="b"></textarea>', `<head>${script}<textarea><link integrity="b"></textarea>`],
  [
    '<head><script>post = "<head><link integrity=b>"</script>',
    `<head>${script}<script>post = "<head><link integrity=b>"</script>`,
  ],
])('%s is prepared, and nothing that somebody wrote', (page, prepared) => {
  expect(preparePage(page)).toBe(prepared);
});

test.each(['\\', '%255C'])(
  'a page with nothing but %s in long rows holds nobody up',
  (text) => {
    const page = text.repeat(2 ** 16);
    expect(rewriteOrigin(shop, own)(`${page}shop.example`)).toContain(page);
  },
  1000,
);
