// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { contains } from './contains';

test.each([
  ['WishList', 'wish list', true],
  ['Wish List', 'wishlist', true],
  ['The customer’s Email', 'e-mail', true],
  ['Chat on Whatsapp', 'whats app', true],
  ['Web View (Show after loading)', 'show after', true],
  ['Women&rsquo;s', "women's", true],
  ['Plate and bowl', 'tea', false],
  ['Lámpara', 'lampara', true],
  ['Cafe', 'café', true],
  ['Küchenstühle', 'kuchen', true],
  ['Gift guide 33 Winter 2024', 'gift winter', true],
  ['Gift guide 33 Winter 2024', 'winter gift 2025', false],
])('in %j a search for %j finds something: %s', (html, text, isFound) => expect(contains(html, text)).toBe(isFound));
