import { isKnownBlockType } from './block';
import { isStoredMap } from './fields';
import { Real } from './json';

const typeOfBlock = /"blockType"\s*:\s*"([^"\\]*)"/g;
const textOrReal = /"(?:[^"\\]|\\.)*"|-?\d+\.0+(?![\d.eE])/g;
const MARK = '\0real ';

/** `JSON.parse` takes 1.0 for 1, which an app that expects a floating-point number can't read. */
const parseWithReals = (text: string): unknown =>
  JSON.parse(
    text.replace(textOrReal, (found) => (found.startsWith('"') ? found : JSON.stringify(MARK + found))),
    (_, value) => (typeof value === 'string' && value.startsWith(MARK) ? new Real(value.slice(MARK.length)) : value),
  );

const isForeignBlock = (value: unknown) =>
  isStoredMap(value) && typeof value.blockType === 'string' && !isKnownBlockType(value.blockType);

function putForeignBlocks(into: unknown, from: unknown) {
  if (typeof into !== 'object' || into === null || into instanceof Real) return;
  for (const [key, value] of Object.entries(into)) {
    const exact = (from as Record<string, unknown>)[key];
    if (isForeignBlock(value)) Object.assign(into, { [key]: exact });
    else putForeignBlocks(value, exact);
  }
}

/** Reads JSON that may hold a design. Blocks that only a newer app knows come as they were written, to the last digit. */
export function parseDesign(text: string): unknown {
  const parsed = JSON.parse(text);
  const hasForeignBlocks = [...text.matchAll(typeOfBlock)].some(([, type]) => !isKnownBlockType(type!));
  if (hasForeignBlocks) putForeignBlocks(parsed, parseWithReals(text));
  return parsed;
}
