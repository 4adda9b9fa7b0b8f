import { expect, test } from 'vitest';
import { records } from './record';

import.meta.glob(['./**/*.ts', '!./**/*.test.ts'], { eager: true });

test.each(Object.values(records))('$name reads back what it wrote', (type) => {
  const fresh = type.make();
  expect(type.write(type.read(type.write(fresh)))).toEqual(type.write(fresh));
});
