import { type Json, jsonText } from './json';

/** Whether two records would be stored alike. */
export const isSameRecord = <Of>(type: { write(record: Of): Json }, one: Of, other: Of): boolean =>
  jsonText(type.write(one)) === jsonText(type.write(other));
