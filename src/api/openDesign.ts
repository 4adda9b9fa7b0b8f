import { runInAction } from 'mobx';
import type { App } from './App';

/** From now on everything concerns the app of the current site, or that of the vendor who is asked for there. */
export const openDesign = ({ model, api, themeStore }: App): void =>
  runInAction(() => {
    model.openDesign(api.vendor);
    themeStore.openDesign(`${model.design.site} ${model.design.vendor}`);
  });
