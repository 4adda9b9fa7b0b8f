import { parseDesign } from '../model/parseDesign';

/** Where a list or an object may begin. Scripts and comments hold some, too, and below the head of a page there is no answer. */
const place = /<(script|style)\b.*?<\/\1>|<!--.*?-->|<!doctype|<html|[{[]/gis;

/** An answer stands alone. Notices quote values in the middle of a sentence. */
const begins = /(?<=(?:^|[\n>])\s*|[^\s:=,("'])(?:\{\s*(?:\}|"[^"]*"\s*:)|\[\s*[\]{["\dtfn-])/y;
const ends = /\w|\s*(?:$|[\n<])/y;

const matchesAt = (pattern: RegExp, text: string, index: number) => {
  pattern.lastIndex = index;
  return pattern.test(text);
};

const part = /"[^"\\]*(?:\\.[^"\\]*)*"|[{}[\]]/g;

/** Nothing where the value breaks off. */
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
  place.lastIndex = 0;
  for (let found = place.exec(text); found; found = place.exec(text)) {
    if (/^<(!d|h)/i.test(found[0])) break;
    if (found[0].length > 1 || !matchesAt(begins, text, found.index)) continue;
    const end = endOfValue(text, found.index);
    // What a broken answer holds may be whole, but isn't what was asked for.
    if (!end) return '';
    if (matchesAt(ends, text, end) && end - found.index > longest.length) longest = text.slice(found.index, end);
    place.lastIndex = end;
  }
  return longest;
}

/** As "0", with which WordPress answers a stranger. */
const wordAtEnd = /(?:[\n>]\s*|[a-z])(-1|0|true|false|null)$/i;

function parsed(text: string): unknown {
  try {
    return parseDesign(text);
  } catch {
    return undefined;
  }
}

/** The JSON that a site answers, also where its plug-ins print notices around it. Undefined where there is none. */
export function parseAnswer(text: string): unknown {
  const whole = parsed(text);
  return whole === undefined ? parsed(valueAmongNotices(text) || wordAtEnd.exec(text)?.[1] || '') : whole;
}
