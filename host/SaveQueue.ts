import type { Save } from '../src/platform/siteRequest';
import { HttpError } from './http';

/**
 * Sends the saves of one site one after the other, and refuses those that are in conflict. The shops know nothing of
 * it.
 */
export class SaveQueue {
  /**
   * Grows with each save. A host that was started anew goes on from a higher number, and takes what was loaded before
   * for old.
   */
  revision = Date.now();
  private readonly start = this.revision;
  private readonly lastSaves = new Map<string, { revision: number; window: string }>();
  private readonly queues = new Map<string, Promise<unknown>>();

  /** The answer comes with the revision that the save has brought. */
  enqueue<Answer extends object>(
    site: string,
    save: Save,
    send: () => Promise<Answer>,
  ): Promise<Answer & { saves: number }> {
    const document = `${site} ${save.document}`;
    const result = (this.queues.get(site) ?? Promise.resolve()).then(async () => {
      this.refuseConflict(document, save);
      // What was loaded meanwhile may be from before, and an answer that got lost may have been a success.
      const answer = await send().finally(() =>
        this.lastSaves.set(document, { revision: ++this.revision, window: save.window }),
      );
      return { ...answer, saves: this.revision };
    });
    this.queues.set(
      site,
      result.catch(() => {}),
    );
    return result;
  }

  /** Another window has saved the document since this one loaded it. */
  private refuseConflict(document: string, { since, window }: Save) {
    const last = this.lastSaves.get(document) ?? { revision: this.start, window: '' };
    if (last.window !== window && last.revision > since) throw new HttpError(409, { failure: 'overtaken' });
  }
}
