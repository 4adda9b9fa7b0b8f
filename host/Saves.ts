import type { Save } from '../src/platform/siteRequest';
import { Refusal } from './exchange';

/** Keeps an older window from saving over what a newer one has saved. The shops know nothing of it. */
export class Saves {
  /** A host that was started anew counts on from a higher number, and takes what was loaded before for old. */
  count = Date.now();
  private readonly start = this.count;
  private readonly last = new Map<string, { count: number; window: string }>();
  private readonly turns = new Map<string, Promise<unknown>>();

  /** The saves of one site go one after the other. Each answer comes with the count since which it holds. */
  inTurn<Answer extends object>(
    site: string,
    save: Save,
    send: () => Promise<Answer>,
  ): Promise<Answer & { saves: number }> {
    const document = `${site} ${save.document}`;
    const turn = (this.turns.get(site) ?? Promise.resolve()).then(async () => {
      this.refuseOlder(document, save);
      // What was loaded meanwhile may be from before, and an answer that got lost may have been a success.
      const answer = await send().finally(() => this.last.set(document, { count: ++this.count, window: save.window }));
      return { ...answer, saves: this.count };
    });
    this.turns.set(
      site,
      turn.catch(() => {}),
    );
    return turn;
  }

  private refuseOlder(document: string, { since, window }: Save) {
    const last = this.last.get(document) ?? { count: this.start, window: '' };
    if (last.window !== window && last.count > since) throw new Refusal(409, { failure: 'overtaken' });
  }
}
