import { makeObservable, observableRef, runInAction } from 'mobx';
import { currentSite } from './currentSite';
import type { Json } from './json';
import { Subject } from './Subject';
import type { StatusMessage } from './statusMessage';
import { type StoreBootstrap, storeBootstrap } from './storeBootstrap';

/** The way to the current site. */
export interface ApiClient {
  /** Sent with every form and every save. */
  readonly defaultParameters: Map<string, string>;
  /** Replaces one part of the design on the site. False when the site didn't take it; the owner has been told. */
  saveOption(key: string, value: Json): Promise<boolean>;
}

/** What the whole application shares: the current site, its design and data, and the way to it. */
export class AppModel {
  readonly statusSubject = new Subject<StatusMessage>();
  readonly currentSite = currentSite;
  /** Empty until the site's design has come, with a user of id 0. */
  bootstrap: StoreBootstrap = storeBootstrap.make();
  /** Nothing may be saved before: an empty design would replace the shop's. */
  designLoaded = false;

  constructor(readonly apiClient: ApiClient) {
    makeObservable(this, { bootstrap: observableRef, designLoaded: observableRef });
  }

  takeDesign(answer: StoreBootstrap) {
    runInAction(() => {
      this.bootstrap = answer;
      this.designLoaded = true;
    });
  }

  /** For another site: the design in memory belongs to the one that it came from. */
  forgetDesign() {
    runInAction(() => {
      this.bootstrap = storeBootstrap.make();
      this.designLoaded = false;
    });
  }
}
