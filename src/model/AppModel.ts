import { makeObservable, observableRef, runInAction } from 'mobx';
import { block } from './block';
import { currentSite } from './currentSite';
import { jsonText } from './json';
import { Subject } from './Subject';
import type { Site } from './site';
import type { StatusMessage } from './statusMessage';
import { type StoreBootstrap, storeBootstrap } from './storeBootstrap';
import type { Store } from './storeData';

const storedBlocks = ({ blocks }: StoreBootstrap) => jsonText(blocks.map((it) => block.write(it)));

/** What the whole application shares: the connected sites, the current one, its design and its data. */
export class AppModel {
  readonly statusSubject = new Subject<StatusMessage>();
  readonly currentSite = currentSite;
  sites: readonly Site[] = [];
  /** The vendor whose own app is designed; null while it is the shop's. */
  designedStore: Store | null = null;
  /** Empty until the site's design has come, with a user of id 0. */
  bootstrap: StoreBootstrap = storeBootstrap.make();
  /** Nothing may be saved before: an empty design would replace the shop's. */
  designLoaded = false;
  /** Why there is no design, in words for the owner. */
  designProblem = '';
  /** The home page as the site has it. Another site's design comes with a new object. */
  published = { blocks: '' };
  private load = new AbortController();

  constructor() {
    makeObservable(this, {
      sites: observableRef,
      designedStore: observableRef,
      bootstrap: observableRef,
      designLoaded: observableRef,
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

  /** The same site's design may come again, as after a login: a home page that wasn't published yet stays. */
  takeDesign(answer: StoreBootstrap) {
    const unpublished = this.hasUnpublishedBlocks() && this.bootstrap.blocks;
    this.published.blocks = storedBlocks(answer);
    if (unpublished) answer.blocks = unpublished;
    runInAction(() => {
      this.bootstrap = answer;
      this.designLoaded = true;
    });
  }

  /** For another site: the design in memory belongs to the one that it came from. */
  forgetDesign() {
    runInAction(() => {
      this.expectDesign();
      this.bootstrap = storeBootstrap.make();
      this.published = { blocks: '' };
      this.designLoaded = false;
    });
  }

  /** Whether the home page holds changes that only this window knows. */
  hasUnpublishedBlocks(): boolean {
    return this.designLoaded && this.published.blocks !== storedBlocks(this.bootstrap);
  }
}
