import { type DBSchema, type IDBPDatabase, openDB } from 'idb';
import { inTime } from '../../platform/inTime';
import { openWindows, tellOpen } from '../../platform/openWindows';
import { siteKey } from '../site';
import type { Draft } from './draft';

export type DocumentKey = [site: string, vendor: string, option: string];
/** The key names the window, because two windows may change the same document. */
type DraftKey = [...DocumentKey, window: string];
export type DraftEntry = [DraftKey, Draft];

interface DraftSchema extends DBSchema {
  changes: { key: DraftKey; value: Draft };
}

/**
 * Earlier versions stored a site's address as it was typed, and not as `siteKey` writes it, and a vendor as requests
 * name them: "vendor=7".
 */
const migratedKey = ([site, vendor, ...rest]: DraftKey): DraftKey => [
  site.replace(/^(\w+) (.+)$/, (_all, type, url) => siteKey({ type, url })),
  vendor.replace(/^vendor(_app)?=/, ''),
  ...rest,
];

/**
 * The range of all keys that begin with these parts. IndexedDB sorts arrays after texts, so `[]` marks the upper end.
 */
const allOf = (...key: string[]) => IDBKeyRange.bound(key, [...key, []]);

const windowId = String(Math.random());
/** What `tellOpen` called this window before a reload. */
const earlierId = globalThis.window?.name;

/** Unsaved changes of all documents, kept in this browser. */
export class DraftStore {
  /** Undefined if the browser has no storage. */
  private database?: IDBPDatabase<DraftSchema>;
  /** False if the last draft couldn't be stored. Unsaved changes may then be lost when the page closes. */
  isPersistent = false;

  static async open(name = 'unsaved'): Promise<DraftStore> {
    const store = new DraftStore();
    tellOpen(windowId);
    try {
      const opening = openDB<DraftSchema>(name, 1, {
        upgrade: (database) => void database.createObjectStore('changes'),
      });
      const database = await inTime(opening);
      await inTime(store.migrateKeys(database));
      store.database = database;
      store.isPersistent = true;
    } catch (error) {
      store.giveUp(error);
    }
    return store;
  }

  private async migrateKeys(database: IDBPDatabase<DraftSchema>) {
    for (const key of await database.getAllKeys('changes')) {
      const now = migratedKey(key);
      if (String(now) === String(key)) continue;
      await database.put('changes', (await database.get('changes', key))!, now);
      await database.delete('changes', key);
    }
  }

  /**
   * Returns this window's draft of each document in a design, or of one document, or else the newest that closed windows
   * have left, and makes it this window's own. The others stay for the next call.
   */
  async claim(...key: [site: string, vendor: string, option?: string]): Promise<Map<string, Draft>> {
    return inTime(this.claimNewest(key as string[])).catch((error) => {
      this.giveUp(error);
      return new Map();
    });
  }

  private async claimNewest(key: string[]) {
    const claimed = new Map<string, Draft>();
    if (!this.database) return claimed;
    const open = await openWindows();
    open.delete(windowId);
    const { store } = this.database.transaction('changes', 'readwrite');
    const [keys, drafts] = await Promise.all([store.getAllKeys(allOf(...key)), store.getAll(allOf(...key))]);
    const isOwn = ({ key }: { key: DraftKey }) => Number([windowId, earlierId].includes(key[3]));
    const left = drafts
      .flatMap((draft, index) => (open.has(keys[index]![3]) ? [] : { key: keys[index]!, draft }))
      .sort((one, other) => isOwn(other) - isOwn(one) || other.draft.at - one.draft.at);
    for (const { key, draft } of left) {
      const [site, vendor, option] = key;
      if (!claimed.has(option)) claimed.set(option, draft);
      const taken = claimed.get(option)!;
      if (draft.text !== taken.text) continue;
      void store.delete(key);
      void store.put(taken, [site, vendor, option, windowId]);
    }
    return claimed;
  }

  /** Stores a document's draft; null deletes it, also from a full storage. */
  put(document: DocumentKey, draft: Draft | null, window = windowId): void {
    this.write([...document, window], draft).catch((error) => this.giveUp(error));
  }

  private async write(key: DraftKey, draft: Draft | null): Promise<void> {
    if (!this.database) return;
    const transaction = this.database.transaction('changes', 'readwrite');
    const done = draft ? transaction.store.put(draft, key) : transaction.store.delete(key);
    // Commits at once. Otherwise the browser waits for more requests from a page that may be closing.
    transaction.commit();
    await Promise.all([done, transaction.done]);
    if (draft) this.isPersistent = true;
  }

  /** Reads all drafts for a backup, because some browsers empty their storage. */
  async all(): Promise<DraftEntry[]> {
    const transaction = this.database!.transaction('changes');
    const { store } = transaction;
    const reading = Promise.all([store.getAllKeys(), store.getAll()]);
    // If the page closed during an open transaction, the next page would wait for it forever.
    transaction.commit();
    const [keys, drafts] = await reading;
    return drafts.map((draft, index) => [keys[index]!, draft]);
  }

  async putAll(drafts: DraftEntry[]): Promise<void> {
    for (const [key, draft] of drafts) await this.database?.put('changes', draft, migratedKey(key));
  }

  /**
   * Gives a shop manager's changes to the shop's own app from the next start on. Earlier versions kept them like a
   * vendor's.
   */
  async moveToShop(site: string, manager: string): Promise<void> {
    for (const [key, draft] of this.database ? await this.all() : []) {
      const [at, vendor, option, window] = key;
      if (at !== site || vendor !== manager) continue;
      await this.putAll([[[site, '', option, `${window} ${manager}`], draft]]);
      await this.database!.delete('changes', key);
    }
  }

  /** Lets the owner be asked before changes get lost, for example because the disk is full. */
  private giveUp(error: unknown) {
    this.isPersistent = false;
    console.error(`Changes can't be kept. ${error}`);
  }

  async hasDrafts(site: string): Promise<boolean> {
    return Boolean(await this.database?.count('changes', allOf(site)));
  }

  async deleteDrafts(site: string): Promise<void> {
    await this.database?.delete('changes', allOf(site));
  }
}
