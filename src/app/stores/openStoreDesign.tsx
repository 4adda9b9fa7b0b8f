import { observable } from 'mobx';
import type { App } from '../../api/App';
import { loadDesign } from '../../api/loadDesign';
import type { Store } from '../../model/storeData';
import type { Views } from '../../toolkit/navigation/useViews';
import { HomeShell } from '../HomeShell';
import { leaveDesign } from '../leaveDesign';
import { StoreOverview } from './StoreOverview';

/** Opens the design of a vendor's app, or of the shop's own app if `store` is null. Later requests concern that app. */
function designAppOf(app: App, store: Store | null) {
  const { model, api } = app;
  if (store) api.defaultParameters.set('vendor_app', String(store.id));
  else api.defaultParameters.delete('vendor_app');
  model.designedStore = store;
  void loadDesign(app);
}

/** Opens the design of one vendor's app, and returns to the shop's own design when the owner closes it. */
export async function openStoreDesign(app: App, views: Views, store: Store) {
  if (!(await leaveDesign(app, views))) return;
  designAppOf(app, store);
  do await views.open(<HomeShell settings={<StoreOverview store={store} />} tab={observable.box(0)} />);
  while (!(await leaveDesign(app, views)));
  designAppOf(app, null);
}
