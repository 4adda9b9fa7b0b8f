import { action, makeObservable, observable, observableRef, runInAction } from 'mobx';
import { isSameSite } from '../../platform/isSameSite';
import { isWebAddress } from '../../platform/isWebAddress';
import { openShopPage, type ShopPage } from '../../platform/shopPages';

interface VisitedPage {
  title: string;
  address: string;
}

/** The owner's way through the shop's own pages, as the pages in the iframe report it. */
export class ShopVisit {
  page: ShopPage | null = null;
  isLoading = true;
  problem?: Error;
  /** The address of another site that a page of the shop tried to open in the iframe. */
  blockedAddress = '';
  /** Visited pages, oldest first. The last one is in view. */
  readonly trail = observable.array<VisitedPage>([], { deep: false });
  private hasLeft = false;
  private hasAnswered = false;

  constructor(private readonly address: string) {
    makeObservable(this, {
      page: observableRef,
      isLoading: observable,
      problem: observableRef,
      blockedAddress: observable,
      readMessage: action,
      addressBlocked: action,
    });
  }

  get current(): VisitedPage {
    return this.trail.at(-1) ?? { title: '', address: this.address };
  }

  /** Opens the current page in the iframe, also to try again after the shop couldn't be reached. */
  enter = async () => {
    this.hasLeft = false;
    runInAction(() => Object.assign(this, { isLoading: true, problem: undefined, blockedAddress: '' }));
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

  /**
   * Asks the page to reload itself, so that the browser warns of unsaved changes. A page that doesn't answer is opened
   * again.
   */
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

  /** Called when the iframe has loaded, which may be the host's message that the shop can't be reached. */
  frameLoaded = async () => {
    const { page } = this;
    runInAction(() => {
      this.isLoading = false;
    });
    try {
      await page?.check();
    } catch (problem) {
      runInAction(() => {
        if (page === this.page) this.problem = problem as Error;
      });
    }
  };

  /** Reads a message from the iframe. The shop's own scripts send messages, too, so anything may arrive here. */
  readMessage(data: unknown) {
    const { trail } = this;
    const { title, address, place, isLeaving } = Object(data);
    if (typeof isLeaving === 'boolean') this.isLoading = isLeaving && !this.blockedAddress;
    if (typeof title !== 'string' || typeof address !== 'string' || !isWebAddress(address)) return;
    if (!isSameSite(new URL(address), new URL(this.address))) return;
    const seen = { title, address };
    this.hasAnswered = true;
    if (isLeaving === undefined) Object.assign(this, { problem: undefined, blockedAddress: '' });
    if (Number.isInteger(place)) {
      trail.splice(place, trail.length, seen);
      return;
    }
    if (trail.at(-2)?.address === seen.address) trail.pop();
    // A page often reports its title later than its address.
    if (trail.at(-1)?.address === seen.address) trail[trail.length - 1] = seen;
    else trail.push(seen);
  }

  /** Called when the browser has blocked an address of another site in the iframe. */
  addressBlocked(address: string, frame?: Window | null) {
    if (!isWebAddress(address)) return;
    Object.assign(this, { blockedAddress: address, isLoading: false });
    // Some browsers keep showing the old page. It then opens the host's notice, so that Back has a page to return to.
    if (this.page) frame?.postMessage({ blocked: address }, this.page.origin);
  }
}
