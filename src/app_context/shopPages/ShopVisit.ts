import { action, makeObservable, observable, observableRef, runInAction } from 'mobx';
import { isSameSite } from '../../platform/isSameSite';
import { isWebAddress } from '../../platform/isWebAddress';
import { openShopPage, type ShopPage } from '../../platform/shopPages';

interface Seen {
  title: string;
  address: string;
}

/** What the owner does on their shop's own pages, as far as the editor hears of it. */
export class ShopVisit {
  page: ShopPage | null = null;
  isLoading = true;
  problem: unknown;
  /** An address of another site, to which a page of the shop tried to lead. */
  elsewhere = '';
  /** The pages that were seen one after the other; the last one is in view. */
  readonly trail = observable.array<Seen>([], { deep: false });
  private hasLeft = false;
  private hasAnswered = false;

  constructor(private readonly address: string) {
    makeObservable(this, {
      page: observableRef,
      isLoading: observable,
      problem: observableRef,
      elsewhere: observable,
      hear: action,
      block: action,
    });
  }

  get current(): Seen {
    return this.trail.at(-1) ?? { title: '', address: this.address };
  }

  /** Opens the current page anew, also after its shop was away. */
  enter = async () => {
    this.hasLeft = false;
    runInAction(() => Object.assign(this, { isLoading: true, problem: undefined, elsewhere: '' }));
    try {
      const page = await openShopPage(this.current.address);
      if (this.hasLeft) return page.close();
      this.page?.close();
      runInAction(() => {
        this.page = page;
      });
    } catch (problem) {
      runInAction(() => Object.assign(this, { problem, isLoading: false }));
    }
  };

  /** The page itself asks first where something isn't saved. One that can't answer is opened anew. */
  reload = (frame: Window) => {
    this.hasAnswered = false;
    if (this.page) frame.postMessage({ reload: true }, this.page.origin);
    setTimeout(() => {
      if (!this.hasAnswered && !this.hasLeft) void this.enter();
    }, 500);
  };

  leave = () => {
    this.hasLeft = true;
    this.page?.close();
    this.page = null;
  };

  /** The frame has shown something, be it the host's word that the shop is away. */
  finish = async () => {
    const { page } = this;
    runInAction(() => {
      this.isLoading = false;
    });
    try {
      await page?.check();
    } catch (problem) {
      runInAction(() => {
        if (page === this.page) this.problem = problem;
      });
    }
  };

  /** Takes what a page in the frame tells. The shop's scripts send messages of their own, too. */
  hear(data: unknown) {
    const { trail } = this;
    const { title, address, place, isLeaving } = Object(data);
    if (typeof isLeaving === 'boolean') this.isLoading = isLeaving && !this.elsewhere;
    if (typeof title !== 'string' || typeof address !== 'string' || !isWebAddress(address)) return;
    if (!isSameSite(new URL(address), new URL(this.address))) return;
    const seen = { title, address };
    this.hasAnswered = true;
    if (isLeaving === undefined) Object.assign(this, { problem: undefined, elsewhere: '' });
    if (Number.isInteger(place)) {
      trail.splice(place, trail.length, seen);
      return;
    }
    if (trail.at(-2)?.address === seen.address) trail.pop();
    // The title often comes after the address.
    if (trail.at(-1)?.address === seen.address) trail[trail.length - 1] = seen;
    else trail.push(seen);
  }

  /** Takes what the browser didn't let into the frame. */
  block(address: string, frame?: Window | null) {
    if (!isWebAddress(address)) return;
    Object.assign(this, { elsewhere: address, isLoading: false });
    // Some browsers leave the old page there. It goes on to one that says the same, so that Back leads to it again.
    if (this.page) frame?.postMessage({ blocked: address }, this.page.origin);
  }
}
