import type { Save } from '../src/platform/siteRequest';
import { HttpError } from './http';

/** Sends the saves to each site one after the other. Refuses those in conflict, which shops don't notice. */
export class SaveQueue {
  /** The revision grows with each save. It begins with the start time, so older documents count as outdated. */
  revision = Date.now();
  private readonly start = this.revision;
  private readonly lastSaves = new Map<string, { revision: number; window: string }>();
  private readonly queues = new Map<string, Promise<unknown>>();
  /** The saves that are under way or wait for their turn, each with its end. */
  private readonly pending = new Map<Save, Promise<unknown>>();

  /**
   * The revision once no other window saves the document any more, or any document if none is named. So a window that is
   * loaded anew during a save finds what it has saved.
   */
  async revisionFor({ window, document }: Partial<Save>): Promise<number> {
    const others = [...this.pending.keys()].filter((save) => save.window !== window);
    const awaited = others.filter((save) => !document || save.document === document);
    await Promise.all(awaited.map((save) => this.pending.get(save)));
    return this.revision;
  }

  /** Resolves with the site's answer. */
  enqueue<Answer>(site: string, save: Save, send: () => Promise<Answer>): Promise<Answer> {
    const document = `${site} ${save.document}`;
    const result = (this.queues.get(site) ?? Promise.resolve()).then(() => {
      this.refuseConflict(document, save);
      // Failures count, too, since the site may have saved. The count grows last, since a document loaded meanwhile may
      // be the old one.
      return send().finally(() => this.lastSaves.set(document, { revision: ++this.revision, window: save.window }));
    });
    const ended = result.catch(() => {}).finally(() => this.pending.delete(save));
    this.pending.set(save, ended);
    this.queues.set(site, ended);
    return result;
  }

  /** Throws when another window has saved the document since this window loaded it. */
  private refuseConflict(document: string, { since, window }: Save) {
    const last = this.lastSaves.get(document) ?? { revision: this.start, window: '' };
    if (last.window !== window && last.revision > since) throw new HttpError(409, { failure: 'overtaken' });
  }
}
