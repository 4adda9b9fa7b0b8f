import { runInAction } from 'mobx';
import type { App } from './App';

/** Switches the application to the design of the current site's app, or of the vendor's app in `api.app`. */
export const openDesign = ({ model, api, themeStore }: App): void =>
  runInAction(() => {
    model.openDesign(api.app);
    const { site, vendor } = model.design;
    // A theme that is made before a shop is connected goes to the first one.
    themeStore.openDesign(model.currentSite.url ? `${site} ${vendor}` : '');
  });
