import { observable } from 'mobx';
import type { App } from '../../api/App';
import { loadDesign } from '../../api/loadDesign';
import type { Store } from '../../model/storeData';
import type { Views } from '../../toolkit/navigation/useViews';
import { HomeShell } from '../HomeShell';
import { leaveDesign } from '../leaveDesign';
import { StoreOverview } from './StoreOverview';

/** From now on everything that is loaded and saved concerns the app of this vendor; without one, the shop's own. */
function designAppOf(app: App, store: Store | null) {
  const { model, api } = app;
  if (store) api.defaultParameters.set('vendor_app', String(store.id));
  else api.defaultParameters.delete('vendor_app');
  model.designedStore = store;
  void loadDesign(app);
}

/** Lets the owner design the app of one vendor, and then goes on with the shop's own. */
export async function openStoreDesign(app: App, views: Views, store: Store) {
  if (!(await leaveDesign(app, views))) return;
  designAppOf(app, store);
  do await views.open(<HomeShell settings={<StoreOverview store={store} />} tab={observable.box(0)} />);
  while (!(await leaveDesign(app, views)));
  designAppOf(app, null);
}
