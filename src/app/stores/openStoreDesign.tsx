import type { App } from '../../api/App';
import { loadDesign } from '../../api/loadDesign';
import type { Store } from '../../model/storeData';
import type { Pages } from '../../toolkit/navigation/usePages';
import { HomeShell } from '../HomeShell';
import { leaveDesign } from '../leaveDesign';
import { StoreOverview } from './StoreOverview';

/** From now on everything that is loaded and saved concerns the app of this vendor; without one, the shop's own. */
function designAppOf(app: App, store: Store | null) {
  const { model, api } = app;
  if (store) api.defaultParameters.set('vendor_app', String(store.id));
  else api.defaultParameters.delete('vendor_app');
  model.designedStore = store;
  model.openDesign(api.vendor);
  void loadDesign(app);
}

/** Lets the owner design the app of one vendor, and then goes on with the shop's own. */
export async function openStoreDesign(app: App, pages: Pages, store: Store) {
  if (!(await leaveDesign(app, pages))) return;
  designAppOf(app, store);
  do await pages.open(<HomeShell settings={<StoreOverview store={store} />} />);
  while (!(await leaveDesign(app, pages)));
  designAppOf(app, null);
}
