import { action, makeObservable, observable, observableRef, runInAction } from 'mobx';
import { isWebAddress } from '../../platform/isWebAddress';
import { openShopPage, type ShopPage } from '../../platform/shopPages';

interface Told {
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
  readonly trail = observable.array<Told>([], { deep: false });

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

  get current(): Told {
    return this.trail.at(-1) ?? { title: '', address: this.address };
  }

  /** Opens the current page anew, also after its shop was away. */
  enter = async () => {
    this.leave();
    runInAction(() => Object.assign(this, { isLoading: true, problem: undefined, elsewhere: '' }));
    try {
      const page = await openShopPage(this.current.address);
      runInAction(() => {
        this.page = page;
      });
    } catch (problem) {
      runInAction(() => Object.assign(this, { problem, isLoading: false }));
    }
  };

  leave = () => {
    this.page?.close();
    this.page = null;
  };

  /** The frame has shown something, be it the host's word that the shop is away. */
  finish = () => {
    runInAction(() => {
      this.isLoading = false;
    });
  };

  /** Takes what a page in the frame tells. */
  hear({ title, address }: Told) {
    const { trail } = this;
    const told = { title: String(title), address: String(address) };
    if (trail.at(-2)?.address === told.address) trail.pop();
    // The title often comes after the address.
    if (trail.at(-1)?.address === told.address) trail[trail.length - 1] = told;
    else trail.push(told);
  }

  /** Takes what the browser didn't let into the frame. */
  block(address: string) {
    if (isWebAddress(address)) this.elsewhere = address;
  }

  goBack = () => {
    this.trail.pop();
    return this.enter();
  };
}
