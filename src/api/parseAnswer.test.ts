import { expect, test } from 'vitest';
import { parseAnswer } from './parseAnswer';

const notice = '<br />\n<b>Notice</b>:  Undefined index: a in <b>/srv/x.php</b> on line <b>10</b><br />\n';

test.each<[string, unknown, string]>([
  [`${notice}{"a":[1]}`, { a: [1] }, 'a notice before it'],
  [`\nWarning: Undefined array key "a" in /srv/x.php on line 10\n[]`, [], 'one without markup'],
  ['<br /><b>Notice</b>: Undefined index{"a":1}', { a: 1 }, 'one that doesn’t end its line'],
  [`{"a":"}\\\\"}${notice}`, { a: '}\\' }, 'a notice behind it'],
  ['{"a":1}0', { a: 1 }, 'WordPress, which didn’t notice that it was answered'],
  [`<!-- {"b":[1,2,3]} --><script>var b = {"b":[1,2,3]};</script>\n[2]`, [2], 'scripts and comments'],
  [`Notice: [12] of {closure} is {"b":[1,2,3]} in x.php on line 10\n{"a":1}`, { a: 1 }, 'a notice that quotes values'],
  [`${notice}0`, 0, 'a stranger'],
  [`${notice}-1`, -1, 'an old session'],
  ['Undefined indexfalse', false, 'nothing had to be saved'],
  [notice.trim(), undefined, 'only a notice'],
  ['Fatal error: Out of memory in x.php on line 10', undefined, 'a line that ends with 0'],
  [`${notice}{"a":[{"id":1}],"b":[{"id":2}`, undefined, 'an answer that broke off'],
  [`[{"id":1},{"id":2}`, undefined, 'a list that broke off'],
  [`{"a":"<p>[1]</p>","b":${notice}{"c":1}}`, undefined, 'a notice in the middle of it'],
  ['<!DOCTYPE html><html><script type="application/ld+json">{"a":1}</script><p>{"a":1}</p>', undefined, 'a page'],
])('%s: %o, %s', (text, expected) => expect(parseAnswer(text)).toEqual(expected));
