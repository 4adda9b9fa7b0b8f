import { runInAction } from 'mobx';
import type { App } from './App';

/** Switches the application to the design of the current site, or to that of the vendor in `api.vendor`. */
export const openDesign = ({ model, api, themeStore }: App): void =>
  runInAction(() => {
    model.openDesign(api.vendor);
    themeStore.openDesign(`${model.design.site} ${model.design.vendor}`);
  });
