export const PAGE_SCRIPT = '/vantaro-page.js';

/** A text in a page may hold tags, too. There they are somebody's words, which must not change. */
const tags =
  /<!--[\s\S]*?-->|(<(script|style|textarea|title|xmp)\b[^>]*>)([\s\S]*?)(?=<\/\2\b)|<(?:head|link|meta)(?=[\s/>])[^>]*>/gi;

/** Checksums and policies for the shop's own bytes, and what keeps a page from naming itself when it asks. */
const outdated =
  /\s(integrity=|referrerpolicy=(?=.?no-referrer\b)|http-equiv=(?=.?content-security-policy)|name=(?=.?referrer\b))/gi;

/** Lets a page of the shop run here, and our script before all others. */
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
