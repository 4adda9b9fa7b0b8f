import { expect, test } from 'vitest';
import { canOpenLink } from './canOpenLink';
import { linkOfText } from './linkOfText';

test.each([
  ['hello@shop.example', 'mailto:hello@shop.example', 'a mail address'],
  ['+1 (555) 010-0100', 'tel:+15550100100', 'a phone number, as people write it'],
  ['+49 (0)30 123 45 67', 'tel:+49301234567', 'one with a 0 that is dialled only at home'],
  ['Tel. 030 – 123 45 67', 'tel:0301234567', 'one with a label, and a dash as keyboards make it'],
  ['tel:0049 30 1234567', 'tel:+49301234567', 'a link to a number as people write it'],
  ['112', 'tel:112', 'an emergency number'],
  ['//cdn.shop.example/a.jpg', 'https://cdn.shop.example/a.jpg', 'an address as it stands in web pages'],
  ['https://shop.example/about', 'https://shop.example/about', 'a link'],
  ['www.shop.example/about', 'https://www.shop.example/about', 'a web address as people write it'],
  ['social.example/@shop', 'https://social.example/@shop', 'one that holds what mail addresses do'],
  ['Made with love', null, 'only words'],
  ['hello@shop', null, 'no whole address'],
  ['2026', null, 'a year'],
  ['javascript:document.title=1', null, 'a script'],
])('%s leads to %s: %s', (text, link, _why) => {
  const found = linkOfText(text);
  expect(found && canOpenLink(found) ? found : null).toBe(link);
});
