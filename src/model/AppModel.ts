import { makeObservable, observableRef, runInAction } from 'mobx';
import { currentSite } from './currentSite';
import { Design } from './documents/Design';
import type { EditKind } from './documents/DocumentKind';
import { DraftStore } from './documents/DraftStore';
import { Subject } from './Subject';
import { type Site, siteKey } from './site';
import { type StatusMessage, succeeded } from './statusMessage';
import { type ShopData, shopData } from './storeBootstrap';
import { type Customer, customer, type Store } from './storeData';

/** Whose app is designed: the user's own if they are a vendor, else that of the chosen store, else the shop's. */
export interface WhoseApp {
  user: Customer;
  store: Store | null;
}

/** What the whole application shares: the connected sites, the current one, its design and its data. */
export class AppModel {
  readonly statusSubject = new Subject<StatusMessage>();
  readonly currentSite = currentSite;
  sites: readonly Site[] = [];
  /** Only `openDesign` in `whoseApp.ts` changes this, together with the design and with whom requests name. */
  whoseApp: WhoseApp = { user: customer.make(), store: null };
  /** The shop's data. Until the site has answered, its lists are empty and the user's id is 0. */
  shopData: ShopData = shopData.make();
  /** Replaced by a new object when the owner opens another site or another vendor's app. */
  design: Design;
  /** Why there is no design to show. */
  designProblem: Error | null = null;
  /** Why the design takes so long to load, in words for the owner. */
  designDelay = '';
  private load = new AbortController();

  constructor(
    readonly draftStore = new DraftStore(),
    private readonly edit?: EditKind,
  ) {
    this.design = new Design(draftStore, '', '', edit);
    makeObservable(this, {
      sites: observableRef,
      whoseApp: observableRef,
      shopData: observableRef,
      design: observableRef,
      designProblem: observableRef,
      designDelay: observableRef,
    });
  }

  /** Begins to load the design. The signal aborts when a newer load begins or another design is opened. */
  beginLoad(): AbortSignal {
    this.load.abort();
    this.load = new AbortController();
    this.designProblem = null;
    return this.load.signal;
  }

  /**
   * Opens the design of a vendor's app or of the shop's own, which then has to be loaded. Unsaved changes in the previous
   * design are kept as drafts. Does nothing if that design is open, unless `isAnew`.
   */
  openDesign(vendor: string, isAnew = false) {
    const { design } = this;
    const site = siteKey(currentSite.site);
    if (design.site === site && design.vendor === vendor && !isAnew) return;
    design.detectChanges();
    // The changes in a site that was removed go with it.
    const isKept = this.sites.some((it) => siteKey(it) === design.site);
    if (isKept && design.dirtyDocuments.length > design.lostOnClose.length)
      this.statusSubject.send(succeeded('Your earlier changes are kept. They aren’t published yet.'));
    runInAction(() => {
      this.beginLoad();
      this.design = new Design(this.draftStore, site, vendor, this.edit);
      this.shopData = shopData.make();
    });
  }
}
