import type { DBSchema, IDBPDatabase } from 'idb';
import { openStorage, type UseStorage } from '../../platform/openStorage';
import { ownIds, usedElsewhere, windowId } from '../../platform/openWindows';
import type { Draft } from './draft';

export type DocumentKey = [site: string, vendor: string, option: string];
/** The key names the window, because two windows may change the same document. */
type DraftKey = [...DocumentKey, window: string];
export type DraftEntry = [DraftKey, Draft];

interface DraftSchema extends DBSchema {
  changes: { key: DraftKey; value: Draft };
}

/**
 * The range of all keys that begin with these parts. IndexedDB sorts arrays after texts, so `[]` marks the upper end.
 */
const allOf = (...key: string[]) => IDBKeyRange.bound(key, [...key, []]);

const isReplacedBy = ([key, { at }]: DraftEntry, [next, { replaces }]: DraftEntry) =>
  replaces?.[1] === at && String(key) === String([...next.slice(0, 3), replaces[0]]);

/** The owner's version and the newest one that the site may hold. */
const versionsIn = ({ text, expected }: Draft) => String([text, expected?.at(-1)]);

/** Unsaved changes of all documents, kept in this browser. */
export class DraftStore {
  /** Undefined if the browser has no storage. */
  private use?: UseStorage<DraftSchema>;
  /** False if the last draft couldn't be stored. Unsaved changes may then be lost when the page closes. */
  isPersistent = false;
  /**
   * Drafts of closed windows that this one shows, by document. They stay in their place until they are changed here,
   * because a window that seems closed may only sleep, as on a phone, and go on with them.
   */
  private readonly found = new Map<string, DraftEntry>();
  /** Those that were changed here, until they are deleted. */
  private readonly replaced = new Map<string, DraftEntry>();
  /** All that this window has stored, by their keys. */
  private readonly stored = new Map<string, DraftEntry>();
  /** The keys of drafts that this window may show, while it asks the others for them. */
  private readonly wanted = new Set<string>();

  static async open(name = 'unsaved'): Promise<DraftStore> {
    const store = new DraftStore();
    try {
      store.use = await openStorage<DraftSchema>(name, (database) => store.create(database));
      store.isPersistent = true;
    } catch (error) {
      store.giveUp(error);
    }
    return store;
  }

  /** Creates the place for drafts. If the storage was cleared while the program runs, those of this window come back. */
  private create(database: IDBPDatabase<DraftSchema>) {
    const changes = database.createObjectStore('changes');
    for (const [key, draft] of [...this.found.values(), ...this.stored.values()]) void changes.put(draft, key);
  }

  /**
   * Returns this window's draft of each document in a design, or of one document, or else the newest that closed windows
   * have left. The others stay for the next call.
   */
  async claim(...key: [site: string, vendor: string, option?: string]): Promise<Map<string, Draft>> {
    return this.claimNewest(key as string[]).catch((error) => {
      this.giveUp(error);
      return new Map();
    });
  }

  private async claimNewest(key: string[]) {
    const claimed = new Map<string, Draft>();
    const all = await this.all(...key);
    // A page that was closing has stored the next draft, and had no time to delete this one.
    const left = all.filter((draft) => all.some((next) => isReplacedBy(draft, next)));
    for (const draft of left) this.forget(draft).catch(console.error);
    const drafts = all.filter((draft) => !left.includes(draft));
    const keys = drafts.map(([key]) => String(key));
    for (const key of keys) this.wanted.add(key);
    const used = await usedElsewhere(keys.filter((key) => !key.endsWith(windowId)));
    const free = keys.filter((key) => this.wanted.delete(key) && !used.includes(key));
    const isOwn = ([key]: DraftEntry) => Number(ownIds.includes(key[3]));
    drafts.sort((one, other) => isOwn(other) - isOwn(one) || other[1].at - one[1].at);
    for (const entry of drafts) {
      const [[site, vendor, option, window], draft] = entry;
      if (claimed.has(option) || !free.includes(String(entry[0]))) continue;
      claimed.set(option, draft);
      if (window !== windowId) this.found.set(String([site, vendor, option]), entry);
    }
    return claimed;
  }

  /**
   * Whether this window keeps the draft with this key, for which another one asks, with its names in `asking`. If both
   * want it, as after a restart of the browser, it goes to the one that made it.
   */
  keeps(key: string, asking: string): boolean {
    if (key.endsWith(windowId) || [...this.found.values()].some(([found]) => String(found) === key)) return true;
    const [isOwn, isTheirs] = [ownIds, asking].map((ids) => ids.includes(key.split(',').at(-1)!));
    const isKept = this.wanted.has(key) && (isOwn === isTheirs ? ownIds > asking : isOwn!);
    if (!isKept) this.wanted.delete(key);
    return isKept;
  }

  /** Stores a document's draft; null deletes it, also from a full storage. */
  async put(document: DocumentKey, draft: Draft | null): Promise<void> {
    const name = String(document);
    const found = this.found.get(name);
    if (found && draft && versionsIn(draft) === versionsIn(found[1])) return;
    this.found.delete(name);
    if (found) this.replaced.set(name, found);
    await this.replace(document, draft, this.replaced.get(name)).catch((error) => this.giveUp(error));
  }

  private async replace(document: DocumentKey, draft: Draft | null, earlier?: DraftEntry) {
    const replaces: Draft['replaces'] = earlier && [earlier[0][3], earlier[1].at];
    const writing = this.write([...document, windowId], draft && { ...draft, replaces });
    // The storage may be too full for the next draft.
    if (draft) await writing;
    await Promise.all([writing, earlier && this.forget(earlier)]);
    this.replaced.delete(String(document));
  }

  /** Deletes a draft, unless its window has changed it. A closing page would leave a transaction for both open. */
  private async forget([key, { at }]: DraftEntry) {
    const [entry] = await this.all(...key);
    if (entry?.[1].at === at) await this.write(key, null);
  }

  private async write(key: DraftKey, draft: Draft | null): Promise<void> {
    const name = String(key);
    if (draft) this.stored.set(name, [key, draft]);
    else this.stored.delete(name);
    await this.use?.(async (database) => {
      // A write that has failed is done once more. By then there may be a newer draft, or none.
      const newest = this.stored.get(name)?.[1];
      const transaction = database.transaction('changes', 'readwrite');
      const done = newest ? transaction.store.put(newest, key) : transaction.store.delete(key);
      // Commits at once. Otherwise the browser waits for more requests from a page that may be closing.
      transaction.commit();
      await Promise.all([done, transaction.done]);
      if (newest) this.isPersistent = true;
    });
  }

  /** Reads all drafts whose keys begin with these parts. */
  async all(...key: string[]): Promise<DraftEntry[]> {
    const read = await this.use?.((database) => {
      const range = allOf(...key);
      const transaction = database.transaction('changes');
      const reading = Promise.all([transaction.store.getAllKeys(range), transaction.store.getAll(range)]);
      // If the page closed during an open transaction, the next page would wait for it forever.
      transaction.commit();
      return reading;
    });
    const [keys, drafts] = read ?? [[], []];
    return drafts.map((draft, index) => [keys[index]!, draft]);
  }

  async putAll(drafts: DraftEntry[]): Promise<void> {
    for (const [key, draft] of drafts) await this.write(key, draft);
  }

  /** Lets the owner be asked before changes get lost, for example because the disk is full. */
  private giveUp(error: unknown) {
    this.isPersistent = false;
    console.error(`Changes can't be kept. ${error}`);
  }

  async hasDrafts(site: string): Promise<boolean> {
    return Boolean(await this.use?.((database) => database.count('changes', allOf(site))));
  }

  async deleteDrafts(site: string): Promise<void> {
    await this.use?.((database) => database.delete('changes', allOf(site)));
  }
}
