import { parseDesign } from '../model/parseDesign';

/**
 * Finds where a list or an object may begin. Scripts and comments are skipped, since they hold brackets, too, and at an
 * HTML page the search ends.
 */
const valueOrSkipped = /<(script|style)\b.*?<\/\1>|<!--.*?-->|<!doctype|<html|[{[]/gis;

/** Matches JSON that stands by itself, as an answer does. Notices quote values in the middle of a sentence. */
const beforeValue = /(?<=(?:^|[\n>])\s*|[^\s:=,("'])(?:\{\s*(?:\}|"[^"]*"\s*:)|\[\s*[\]{["\dtfn-])/y;
const afterValue = /\w|\s*(?:$|[\n<])/y;

const matchesAt = (pattern: RegExp, text: string, index: number) => {
  pattern.lastIndex = index;
  return pattern.test(text);
};

const part = /"[^"\\]*(?:\\.[^"\\]*)*"|[{}[\]]/g;

/** Undefined if the text breaks off before the value ends. */
function endOfValue(text: string, start: number): number | undefined {
  let depth = 0;
  part.lastIndex = start;
  for (let found = part.exec(text); found; found = part.exec(text)) {
    if (found[0] === '{' || found[0] === '[') depth++;
    else if (found[0].length === 1 && --depth === 0) return part.lastIndex;
  }
}

function valueAmongNotices(text: string): string {
  let longest = '';
  valueOrSkipped.lastIndex = 0;
  for (let found = valueOrSkipped.exec(text); found; found = valueOrSkipped.exec(text)) {
    if (/^<(!d|h)/i.test(found[0])) break;
    if (found[0].length > 1 || !matchesAt(beforeValue, text, found.index)) continue;
    const end = endOfValue(text, found.index);
    // A value inside a broken answer may be complete, but isn't what was asked for.
    if (!end) return '';
    if (matchesAt(afterValue, text, end) && end - found.index > longest.length) longest = text.slice(found.index, end);
    valueOrSkipped.lastIndex = end;
  }
  return longest;
}

/** A single word after notices, such as the "0" with which WordPress answers a guest. */
const wordAtEnd = /(?:[\n>]\s*|[a-z])(-1|0|true|false|null)$/i;

function parsed(text: string): unknown {
  try {
    return parseDesign(text);
  } catch {
    return undefined;
  }
}

/** Parses the JSON in a site's answer, even if plug-ins print notices around it. Undefined if there is none. */
export function parseAnswer(text: string): unknown {
  const whole = parsed(text);
  return whole === undefined ? parsed(valueAmongNotices(text) || wordAtEnd.exec(text)?.[1] || '') : whole;
}
