import type { Field } from '../fields';
import type { JsonMap } from '../json';
import type { Design } from './Design';

/**
 * Requests that load a document from its site. While a vendor's app is designed, they return the vendor's documents.
 */
export interface DocumentSource {
  ask(operation: string): Promise<unknown>;
  /** Like `ask`, but null if the site has nothing under this operation. */
  find(operation: string): Promise<unknown>;
  option(option: string): Promise<unknown>;
}

/** Whether a document is compared with what the site holds, is on its way there, or has just arrived. */
export type SaveStage = 'unsaved' | 'sent' | 'saved';

/** Describes one document: where the site stores it, what messages call it, and how it is read and written. */
export interface DocumentKind<Content> {
  /** The key under which the site stores the document. */
  option: string;
  /** What messages call the document: "home page". */
  name: string;
  /** The title that tells documents with the same name apart: "Sale" in "page “Sale”". */
  titleOf?(content: Content): string;
  /** The message after a successful save, if not "Saved". */
  savedMessage?: string;
  /** Reads and writes the document's stored JSON. */
  type: Field<Content>;
  /** Loads the document from the site. A document without this function comes with the design. */
  load?(site: DocumentSource): Promise<unknown>;
  /** The document's key in the site's answer with the whole design, if that isn't `option`. */
  keyInDesign?: string;
  /** For a part that is edited outside the record, such as a theme: `toEditor` copies it there, `fromEditor` back. */
  toEditor?(content: Content): void;
  fromEditor?(content: Content, stage: SaveStage): void;
  /** For a document with passwords or keys: its unsaved changes are never stored in this browser. */
  isSecret?: boolean;
  /**
   * The owner's names for parts of the document, with the keys of each: "appBarStyle", or "appBarStyle.drawer" inside
   * it.
   */
  parts?: Readonly<Record<string, readonly string[]>>;
  /** For a list of pages, which are documents themselves: what their options begin with, before the id. */
  entryOption?: string;
  entryKind?(entry: unknown): DocumentKind<unknown>;
  /** What the entry repeats of a page. */
  entryOf?(page: JsonMap): JsonMap;
  /** For a page: the list that it belongs to. */
  list?: DocumentKind<unknown>;
}

/** Says how the parts of a document are edited that aren't edited in its record, such as its theme. */
// biome-ignore lint/suspicious/noExplicitAny: each document has its own type of content
export type EditKind = (kind: DocumentKind<any>, design: Design) => DocumentKind<any>;

/** What messages call a document: "home page", "page “Sale”". */
export function nameOf<Content>({ name, titleOf, type }: DocumentKind<Content>, content?: Content): string {
  return titleOf ? `${name} “${titleOf(content ?? type.read(undefined))}”` : name;
}
