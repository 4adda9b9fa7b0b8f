import { observable } from 'mobx';
import type { App } from '../../api/App';
import { loadDesign } from '../../api/loadDesign';
import { keepApp, openDesign } from '../../api/whoseApp';
import type { Store } from '../../model/storeData';
import type { Views } from '../../toolkit/navigation/useViews';
import { HomeShell } from '../HomeShell';
import { leaveDesign } from '../leaveDesign';
import { StoreOverview } from './StoreOverview';

/** Opens the design of one vendor's app. */
export async function openStoreDesign(app: App, views: Views, store: Store) {
  if (!(await leaveDesign(app, views))) return;
  openDesign(app, { store });
  void loadDesign(app);
  await showStoreDesign(app, views, store);
}

/** Shows the open design of a vendor's app, and returns to the shop's own design when the owner closes it. */
export async function showStoreDesign(app: App, views: Views, store: Store) {
  do await views.open(<HomeShell settings={<StoreOverview store={store} />} tab={observable.box(0)} />);
  while (!(await leaveDesign(app, views)));
  openDesign(app, { store: null });
  // A reload may come before the site's answer.
  keepApp(app.model);
  void loadDesign(app);
}
