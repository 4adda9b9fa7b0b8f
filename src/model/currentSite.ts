import { makeObservable, observableRef } from 'mobx';
import { type Site, site } from './site';

/** The connected site that all server calls go to. */
class CurrentSite {
  site: Site = site.make({ description: '', consumerKey: '', consumerSecret: '' });

  constructor() {
    makeObservable(this, { site: observableRef });
  }

  /** The site's address; empty while no site is connected. */
  get url() {
    return this.site.url;
  }
}

export const currentSite = new CurrentSite();
