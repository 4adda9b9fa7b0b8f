import { makeObservable, observableRef, runInAction } from 'mobx';
import { currentSite } from './currentSite';
import { Design } from './documents/Design';
import { DraftStore } from './documents/DraftStore';
import { Subject } from './Subject';
import { type Site, siteKey } from './site';
import type { StatusMessage } from './statusMessage';
import { type StoreBootstrap, storeBootstrap } from './storeBootstrap';
import type { Store } from './storeData';

/** The design itself is in its documents. */
type ShopData = Omit<StoreBootstrap, 'blocks' | 'settings' | 'theme' | 'firebaseSettings'>;

/** What the whole application shares: the connected sites, the current one, its design and its data. */
export class AppModel {
  readonly statusSubject = new Subject<StatusMessage>();
  readonly currentSite = currentSite;
  sites: readonly Site[] = [];
  /** The vendor whose own app is designed; null while it is the shop's. */
  designedStore: Store | null = null;
  /** Empty until the site's design has come, with a user of id 0. */
  bootstrap: ShopData = storeBootstrap.make();
  /** Another site's or vendor's design comes with a new object. */
  design: Design;
  /** Why there is no design, in words for the owner. */
  designProblem = '';
  private load = new AbortController();

  constructor(readonly draftStore = new DraftStore()) {
    this.design = new Design(draftStore);
    makeObservable(this, {
      sites: observableRef,
      designedStore: observableRef,
      bootstrap: observableRef,
      design: observableRef,
      designProblem: observableRef,
    });
  }

  /** A load begins. The signal tells when its answer is no longer wanted: a newer load began, or the site changed. */
  expectDesign(): AbortSignal {
    this.load.abort();
    this.load = new AbortController();
    this.designProblem = '';
    return this.load.signal;
  }

  /** What was changed in the design before is kept with it. Nothing happens where the same one goes on. */
  openDesign(vendor: string) {
    const site = siteKey(currentSite.site);
    if (this.design.site === site && this.design.vendor === vendor) return;
    this.design.detectChanges();
    runInAction(() => {
      this.expectDesign();
      this.design = new Design(this.draftStore, site, vendor);
      this.bootstrap = storeBootstrap.make();
    });
  }
}
