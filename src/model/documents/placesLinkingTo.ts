import { isStoredMap, jsonText } from '../json';
import { isUnread } from '../record';
import { inSentence } from '../statusMessage';
import type { Design } from './Design';
import { type DocumentKind, nameOf } from './DocumentKind';
import { documentKinds } from './documentKinds';
import type { SavedDocument } from './SavedDocument';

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
  bottomNavigationBar: 'the bottom navigation',
  productPageLayoutId: 'the product page',
};

/** The product page names its template without saying that it is one. */
const linksIn = (key: string, part: unknown) =>
  key === 'productPageLayoutId' ? { linkType: 'template', linkId: part } : part;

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
    Object.entries(written).map(([key, part]) => ({
      name: placesInSettings[key] ?? 'the app',
      written: linksIn(key, part),
    })),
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

/**
 * Names all places in the design that have a link of this type to an id that `isMeant`. `except` is the option of a
 * page whose own links don't count. Only loaded documents are searched.
 */
export function placesLinkingTo(
  design: Design,
  linkType: string,
  isMeant: (id: number) => boolean,
  except = '',
): string[] {
  const leadsThere = (written: unknown): boolean => {
    if (Array.isArray(written)) return written.some(leadsThere);
    if (!isStoredMap(written)) return false;
    // The tabs of the bottom navigation hold the type of their link under another name.
    const { linkType: type = written.link, linkId } = written;
    return (type === linkType && isMeant(Number(linkId ?? NaN))) || Object.values(written).some(leadsThere);
  };
  const places = design.loadedDocuments
    .flatMap(partsOf)
    .filter((part) => part.option !== except && leadsThere(part.written));
  return [...new Set(places.map(({ name }) => name))];
}

/** Tells in a sentence which places link to `target`. Empty if none do. */
export function aboutLinks(places: readonly string[], target: string): string {
  const named = inSentence(places);
  return named && `${named[0]!.toUpperCase()}${named.slice(1)} ${places.length > 1 ? 'link' : 'links'} to ${target}.`;
}
