import { makeObservable, observable, runInAction } from 'mobx';
import { UnexpectedAnswer } from './UnexpectedAnswer';

interface Found<Item> {
  items: readonly Item[];
  /** The number of pages in the whole list, if the site tells it. */
  pages?: number;
}

export interface Source<Item> {
  load(page: number, search: string): Promise<Found<Item>>;
  /** The number of entries on a full page. If the site doesn't count its pages, a shorter one is the last. */
  fullPage: number;
}

/** An observable list from the site, loaded whole or page by page. */
export class Loader<Item> {
  readonly items = observable.array<Item>([], { deep: false });
  hasMore = true;
  private page = 0;
  private search = '';
  private pending?: Promise<void>;

  constructor(private readonly source: Source<Item>) {
    makeObservable(this, { hasMore: observable });
  }

  /** Loads the next page, once for all calls made meanwhile. After a failure the next call tries that page again. */
  loadMore = (): Promise<void> => {
    if (this.pending) return this.pending;
    const isWanted = () => request === this.pending;
    const request = this.loadPage(this.page + 1, isWanted).finally(() => {
      if (isWanted()) this.pending = undefined;
    });
    this.pending = request;
    return request;
  };

  /** Starts a new search. The old entries stay until its answer comes, and answers to older searches are dropped. */
  searchFor = (search: string): Promise<void> => {
    this.search = search;
    this.page = 0;
    this.pending = undefined;
    return this.loadMore();
  };

  private async loadPage(page: number, isWanted: () => boolean) {
    const { items, pages } = await this.source.load(page, this.search).catch((error): Found<Item> => {
      // WordPress answers with an error when the page after the last one is requested.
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
    // WordPress leaves out entries that the user may not see, so a page can be empty and not be the last.
    if (hasMore && items.length === 0) await this.loadPage(page + 1, isWanted);
  }
}

export const wholeList = <Item>(load: () => Promise<readonly Item[]>): Loader<Item> =>
  new Loader({ load: async () => ({ items: await load() }), fullPage: Number.POSITIVE_INFINITY });
