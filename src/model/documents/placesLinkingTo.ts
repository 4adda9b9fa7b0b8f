import { isStoredMap } from '../fields';
import { jsonText } from '../json';
import { isUnread } from '../record';
import type { Design } from './Design';
import { documentKinds } from './documentKinds';
import { type DocumentKind, nameOf, type SavedDocument } from './SavedDocument';

/** A part of the design that may contain links. Messages to the owner call it `name`: "the side menu". */
interface Part {
  name: string;
  /** The option of the document, if this part is a whole document such as a page. */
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

/** Names all places in the design that link to a page, except the page itself. Only loaded documents are searched. */
export function placesLinkingTo(
  design: Design,
  linkType: string,
  id: number,
  { option }: { option: string },
): string[] {
  // Id 0 stands for no page: unreadable entries have it, and so have links without a target.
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
