import { expect, test } from 'vitest';
import { chatLink, profileLink } from './profileLinks';

test.each([
  ['harbour.shop', 'https://net.example/harbour.shop', 'a name with a dot, which is no web address'],
  ['@harbour ', 'https://net.example/harbour', 'a name as it is written in posts'],
  ['net.example/harbour', 'https://net.example/harbour', 'an address without its beginning'],
  ['www.harbour.example', 'https://www.harbour.example', 'an address elsewhere'],
  ['https://harbour.example', 'https://harbour.example', 'a whole address'],
  ['Harbour Shop', undefined, 'the title of a page, which says nothing of its address'],
])('a profile called "%s" is at %s: %s', (typed, link, _why) => {
  expect(profileLink(typed, 'https://net.example/')).toBe(link);
});

test.each([
  ['+49 (0)171 123 45 67', 'https://wa.me/491711234567', 'a whole number'],
  ['0049 171 1234567', 'https://wa.me/491711234567', 'the code as it is dialled'],
  ['+٩٦٦ ٥٠ ١٢٣ ٤٥٦٧', 'https://wa.me/966501234567', 'Arabic digits'],
  ['15550100100', 'https://wa.me/15550100100', 'digits, as in the example'],
  ['https://wa.me/+001-(555)0100100', 'https://wa.me/15550100100', 'a link that the service would refuse'],
  ['wa.me/4512345678?text=Hello there', 'https://wa.me/4512345678?text=Hello%20there', 'a message'],
  ['https://wa.me/message/ABC1', 'https://wa.me/message/ABC1', 'a link without a number'],
  ['0171 1234567', undefined, 'no country code'],
  ['Call us', undefined, 'no number'],
])('a chat with "%s" is at %s: %s', (typed, link, _why) => expect(chatLink(typed)).toBe(link));
