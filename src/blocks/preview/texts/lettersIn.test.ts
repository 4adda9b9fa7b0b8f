import { expect, test } from 'vitest';
import { lettersIn } from './lettersIn';

test.each([
  ['', 'no text', []],
  ['To  go\n', 'the room between words', ['T', 'o', ' ', ' ', 'g', 'o', '\n']],
  ['👩‍👩‍👧🇫🇮é', 'signs that make one picture or letter', ['👩‍👩‍👧', '🇫🇮', 'é']],
  ['سوق A', 'letters that are joined', ['سوق', ' ', 'A']],
])('the letters of %j: %s', (text, _what, letters) => expect(lettersIn(text)).toEqual(letters));
