import { makeObservable, observable, runInAction } from 'mobx';
import { UnexpectedAnswer } from './UnexpectedAnswer';

export interface Source<Item> {
  load(page: number, search: string): Promise<readonly Item[]>;
  /** A page with fewer entries is the last one. */
  fullPage: number;
}

/** A list of the site, whole or page by page. Whoever shows it follows it, and sees at once what has come. */
export class Loader<Item> {
  readonly items = observable.array<Item>([], { deep: false });
  hasMore = true;
  private page = 0;
  private search = '';
  private underWay?: Promise<void>;

  constructor(private readonly source: Source<Item>) {
    makeObservable(this, { hasMore: observable });
  }

  /** One page at a time. When it rejects, the next call asks for the same page again. */
  loadMore = (): Promise<void> => {
    if (this.underWay) return this.underWay;
    const isWanted = () => request === this.underWay;
    const request = this.loadPage(this.page + 1, isWanted).finally(() => {
      if (isWanted()) this.underWay = undefined;
    });
    this.underWay = request;
    return request;
  };

  /** Begins anew with what the site finds. The entries stay until then; an answer to an older search is dropped. */
  searchFor = (search: string): Promise<void> => {
    this.search = search;
    this.page = 0;
    this.underWay = undefined;
    return this.loadMore();
  };

  private async loadPage(page: number, isWanted: () => boolean) {
    const found = await this.source.load(page, this.search).catch((error) => {
      // WordPress refuses the page after the last one.
      const isEnd = page > 1 && error instanceof UnexpectedAnswer && error.status < 500;
      if (isEnd || !isWanted()) return [];
      throw error;
    });
    if (!isWanted()) return;
    this.page = page;
    runInAction(() => {
      this.items.spliceWithArray(page === 1 ? 0 : this.items.length, this.items.length, [...found]);
      this.hasMore = found.length >= this.source.fullPage;
    });
  }
}

/** A list that comes whole. */
export const wholeList = <Item>(load: () => Promise<readonly Item[]>): Loader<Item> =>
  new Loader({ load, fullPage: Number.POSITIVE_INFINITY });
