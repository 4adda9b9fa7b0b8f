import { type DBSchema, type IDBPDatabase, openDB } from 'idb';
import { siteKey } from '../site';
import type { Changes } from './SavedDocument';

export type Place = [site: string, vendor: string, option: string];

interface BoxSchema extends DBSchema {
  changes: { key: [...Place, window: string]; value: Changes };
}

/** Changes, and what they belong to. */
export type Draft = [BoxSchema['changes']['key'], Changes];

/** Earlier versions told sites apart by how their addresses were written. */
const keyNow = ([site, ...rest]: Draft[0]): Draft[0] => [
  site.replace(/^(\w+) (.+)$/, (_all, type, url) => siteKey({ type, url })),
  ...rest,
];

/** A list comes after every text. */
const allOf = (...place: string[]) => IDBKeyRange.bound(place, [...place, []]);

/** Two windows may change the same document. */
const thisWindow = String(Math.random());

/** What was changed and not yet saved, on this device. */
export class ChangesBox {
  /** Where the browser refuses storage, changes last until the page closes. */
  private database?: IDBPDatabase<BoxSchema>;

  static async open(name = 'unsaved'): Promise<ChangesBox> {
    const box = new ChangesBox();
    try {
      box.database = await openDB<BoxSchema>(name, 1, {
        upgrade: (database) => void database.createObjectStore('changes'),
      });
      await box.renewKeys(box.database);
    } catch (error) {
      box.giveUp(error);
    }
    return box;
  }

  private async renewKeys(database: IDBPDatabase<BoxSchema>) {
    for (const key of await database.getAllKeys('changes')) {
      const now = keyNow(key);
      if (now[0] === key[0]) continue;
      await database.put('changes', (await database.get('changes', key))!, now);
      await database.delete('changes', key);
    }
  }

  get canKeep(): boolean {
    return this.database !== undefined;
  }

  /**
   * Takes over what was changed last in each document of a design, or in one of them, perhaps in a window that has ended.
   * What others have changed there stays for the next time.
   */
  async take(...place: [site: string, vendor: string, option?: string]): Promise<Map<string, Changes>> {
    return this.lookFor(place as string[]).catch((error) => {
      this.giveUp(error);
      return new Map();
    });
  }

  private async lookFor(place: string[]) {
    const taken = new Map<string, Changes>();
    if (!this.database) return taken;
    const { store } = this.database.transaction('changes', 'readwrite');
    const [keys, found] = await Promise.all([store.getAllKeys(allOf(...place)), store.getAll(allOf(...place))]);
    for (const [index, changes] of found.entries()) {
      const option = keys[index]![2];
      if (changes.at > (taken.get(option)?.at ?? 0)) taken.set(option, changes);
    }
    for (const [index, { text }] of found.entries()) {
      const [site, vendor, option] = keys[index]!;
      const newest = taken.get(option)!;
      if (text !== newest.text) continue;
      void store.delete(keys[index]!);
      void store.put(newest, [site, vendor, option, thisWindow]);
    }
    return taken;
  }

  /** Null when there are none any more. */
  keep(place: Place, changes: Changes | null, window = thisWindow): void {
    if (!this.database) return;
    const key: BoxSchema['changes']['key'] = [...place, window];
    const transaction = this.database.transaction('changes', 'readwrite');
    const done = changes ? transaction.store.put(changes, key) : transaction.store.delete(key);
    // Without this it would wait for a page that may be gone.
    transaction.commit();
    Promise.all([done, transaction.done]).catch((error) => this.giveUp(error));
  }

  /** For a browser that empties its storage: to be put back into an empty box. */
  async copy(): Promise<Draft[]> {
    const transaction = this.database!.transaction('changes');
    const { store } = transaction;
    const copied = Promise.all([store.getAllKeys(), store.getAll()]);
    // A page that is just being left would hold up the next one for good.
    transaction.commit();
    const [keys, found] = await copied;
    return found.map((changes, index) => [keys[index]!, changes]);
  }

  async putBack(drafts: Draft[]): Promise<void> {
    for (const [key, changes] of drafts) await this.database?.put('changes', changes, keyNow(key));
  }

  /** As on a full disk: from now on the owner is asked before anything gets lost. */
  private giveUp(error: unknown) {
    this.database = undefined;
    console.error(`Changes can't be kept. ${error}`);
  }

  async hasAny(site: string): Promise<boolean> {
    return Boolean(await this.database?.count('changes', allOf(site)));
  }

  async forget(site: string): Promise<void> {
    await this.database?.delete('changes', allOf(site));
  }
}
