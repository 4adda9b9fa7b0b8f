import { makeObservable, observable, runInAction } from 'mobx';
import { UnexpectedAnswer } from './UnexpectedAnswer';

interface Found<Item> {
  items: readonly Item[];
  /** How many pages there are, where the site tells. */
  pages?: number;
}

export interface Source<Item> {
  load(page: number, search: string): Promise<Found<Item>>;
  /** Where the site doesn't tell how many pages there are, one with fewer entries is the last. */
  fullPage: number;
}

/** A list of the site, whole or page by page. Whoever shows it follows it, and sees at once what has come. */
export class Loader<Item> {
  readonly items = observable.array<Item>([], { deep: false });
  hasMore = true;
  private page = 0;
  private search = '';
  private pending?: Promise<void>;

  constructor(private readonly source: Source<Item>) {
    makeObservable(this, { hasMore: observable });
  }

  /** One page at a time. When it rejects, the next call asks for the same page again. */
  loadMore = (): Promise<void> => {
    if (this.pending) return this.pending;
    const isWanted = () => request === this.pending;
    const request = this.loadPage(this.page + 1, isWanted).finally(() => {
      if (isWanted()) this.pending = undefined;
    });
    this.pending = request;
    return request;
  };

  /** Begins anew with what the site finds. The entries stay until then; an answer to an older search is dropped. */
  searchFor = (search: string): Promise<void> => {
    this.search = search;
    this.page = 0;
    this.pending = undefined;
    return this.loadMore();
  };

  private async loadPage(page: number, isWanted: () => boolean) {
    const { items, pages } = await this.source.load(page, this.search).catch((error): Found<Item> => {
      // WordPress refuses the page after the last one.
      const isEnd = page > 1 && error instanceof UnexpectedAnswer && error.status < 500;
      if (isEnd || !isWanted()) return { items: [] };
      throw error;
    });
    if (!isWanted()) return;
    const hasMore = pages === undefined ? items.length >= this.source.fullPage : page < pages;
    this.page = page;
    runInAction(() => {
      this.items.spliceWithArray(page === 1 ? 0 : this.items.length, this.items.length, [...items]);
      this.hasMore = hasMore;
    });
    // WordPress leaves out what the user may not see, be it all of a page.
    if (hasMore && items.length === 0) await this.loadPage(page + 1, isWanted);
  }
}

/** A list that comes whole. */
export const wholeList = <Item>(load: () => Promise<readonly Item[]>): Loader<Item> =>
  new Loader({ load: async () => ({ items: await load() }), fullPage: Number.POSITIVE_INFINITY });
