import { isStoredMap } from '../fields';
import { jsonText } from '../json';
import { isUnread } from '../record';
import type { Design } from './Design';
import { documentKinds } from './documentKinds';
import { type DocumentKind, nameOf, type SavedDocument } from './SavedDocument';

/** What of the app leads somewhere, as it stands in a sentence for the owner. */
interface Part {
  name: string;
  /** Of the document that it is, where it is a page. */
  option?: string;
  written: unknown;
}

const placesInSettings: Record<string, string> = {
  menuGroup: 'the side menu',
  accountGroup: 'the account page',
  floatingButtons: 'a floating button',
  appBarStyle: 'the app bar',
};

type PartsOf = (written: never, content: never) => Part[];

const pagesOf =
  <Entry extends object, Page>(kindOf: (entry: Entry) => DocumentKind<Page>): PartsOf =>
  (written: unknown[], content: Entry[]) =>
    content.flatMap((entry, index) => {
      if (isUnread(entry)) return [];
      const kind = kindOf(entry);
      return { name: `the ${nameOf(kind)}`, option: kind.option, written: written[index] };
    });

const partsByOption: Record<string, PartsOf> = {
  [documentKinds.appSettings.option]: (written: object) =>
    Object.entries(written).map(([key, part]) => ({ name: placesInSettings[key] ?? 'the app', written: part })),
  [documentKinds.pages.option]: pagesOf(documentKinds.page),
  [documentKinds.menuGroupPages.option]: pagesOf(documentKinds.menuGroupPage),
  [documentKinds.myTemplates.option]: (written) => [{ name: 'one of your templates', written }],
  [documentKinds.vendorAppSettings.option]: (written) => [{ name: 'the vendor app', written }],
};

function partsOf(document: SavedDocument): Part[] {
  const { name, kind } = document;
  const { option } = kind;
  const written = JSON.parse(jsonText(document.write())) as never;
  return partsByOption[option]?.(written, document.content as never) ?? [{ name: `the ${name}`, option, written }];
}

/** Where the design leads to one of its pages, but for the page itself. What wasn't loaded isn't looked through. */
export function placesLinkingTo(
  design: Design,
  linkType: string,
  id: number,
  { option }: { option: string },
): string[] {
  // An entry that has none, or can't be read. Links that lead nowhere yet have none, too.
  if (id === 0) return [];
  const leadsThere = (written: unknown): boolean =>
    Array.isArray(written)
      ? written.some(leadsThere)
      : isStoredMap(written) &&
        ((written.linkType === linkType && written.linkId === String(id)) || Object.values(written).some(leadsThere));
  const places = design.loadedDocuments
    .flatMap(partsOf)
    .filter((part) => part.option !== option && leadsThere(part.written));
  return [...new Set(places.map(({ name }) => name))];
}
