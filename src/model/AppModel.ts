import { makeObservable, observableRef, runInAction } from 'mobx';
import { currentSite } from './currentSite';
import { Design } from './documents/Design';
import type { EditKind } from './documents/DocumentKind';
import { DraftStore } from './documents/DraftStore';
import { Subject } from './Subject';
import { type Site, siteKey } from './site';
import { type StatusMessage, succeeded } from './statusMessage';
import { type StoreBootstrap, storeBootstrap } from './storeBootstrap';
import type { Store } from './storeData';

/** The shop's data that the site sends together with the design. */
type ShopData = Omit<StoreBootstrap, 'blocks' | 'settings' | 'theme' | 'firebaseSettings'>;

/** What the whole application shares: the connected sites, the current one, its design and its data. */
export class AppModel {
  readonly statusSubject = new Subject<StatusMessage>();
  readonly currentSite = currentSite;
  sites: readonly Site[] = [];
  /** The vendor whose app is being designed; null while it is the shop's own app. */
  designedStore: Store | null = null;
  /** The shop's data. Until the site has answered, its lists are empty and the user's id is 0. */
  shopData: ShopData = storeBootstrap.make();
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
      designedStore: observableRef,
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
      this.shopData = storeBootstrap.make();
    });
  }
}
