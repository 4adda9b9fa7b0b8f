export const PAGE_SCRIPT = '/vantaro-page.js';

/** Matches the tags to change. Scripts, text fields and comments match as a whole, so that their text stays as is. */
const tags =
  /<!--[\s\S]*?-->|(<(script|style|textarea|title|xmp)\b[^>]*>)([\s\S]*?)(?=<\/\2\b)|<(?:head|link|meta)(?=[\s/>])[^>]*>/gi;

/** Attributes that would block the rewritten page: checksums, security policies, and rules that hide the referrer. */
const outdated =
  /\s(integrity=|referrerpolicy=(?=.?no-referrer\b)|http-equiv=(?=.?content-security-policy)|name=(?=.?referrer\b))/gi;

/** Removes what keeps a shop's page from running at this port, and puts our script before all others. */
export function preparePage(page: string): string {
  const script = `<script src="${PAGE_SCRIPT}"></script>`;
  let hasHead = false;
  const prepared = page.replace(tags, (all, opening = all, _name, text = '') => {
    if (all.startsWith('<!--')) return all;
    const isHead = !hasHead && /^<head/i.test(all);
    hasHead ||= isHead;
    return opening.replace(outdated, ' data-was=') + text + (isHead ? script : '');
  });
  return hasHead ? prepared : prepared.replace(/^(\s|<!--[\s\S]*?-->)*(<!doctype[^>]*>)?/i, `$&${script}`);
}
