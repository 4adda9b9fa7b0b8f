import { expect, test } from 'vitest';
import { jsonText, real } from './json';

test('whole floating-point numbers keep their point, and all else is plain JSON', () => {
  const value = {
    b: real(1),
    a: real(0.5),
    7: 3,
    huge: real(1e21),
    'a "key"': ['\u2028 \\ \n', '\ud800', null, [], {}],
  };
  expect(jsonText(value)).toBe(
    String.raw`{"7":3,"b":1.0,"a":0.5,"huge":1e+21,"a \"key\"":["${'\u2028'} \\ \n","\ud800",null,[],{}]}`,
  );
});
