import { makeObservable, observableRef } from 'mobx';
import { type Site, site } from './site';

/** The connected site that all server calls go to. */
class CurrentSite {
  site: Site = site.make({ description: '', consumerKey: '', consumerSecret: '' });

  constructor() {
    makeObservable(this, { site: observableRef });
  }

  /** Empty while no site is connected. */
  get url() {
    return this.site.url;
  }
}

export const currentSite = new CurrentSite();
