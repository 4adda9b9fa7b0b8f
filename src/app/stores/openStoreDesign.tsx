import type { App } from '../../api/App';
import { loadDesign } from '../../api/loadDesign';
import type { Store } from '../../model/storeData';
import type { Pages } from '../../toolkit/navigation/usePages';
import { HomeShell } from '../HomeShell';
import { leaveDesign } from '../leaveDesign';
import { StoreOverview } from './StoreOverview';

/** Everything that is loaded and saved concerns the app of this vendor; without one, the shop's own. */
function designFor({ model, api }: App, vendor: string | null) {
  if (vendor === null) api.defaultParameters.delete('vendor_app');
  else api.defaultParameters.set('vendor_app', vendor);
  model.forgetDesign();
}

/** Lets the owner design the app of one vendor, and then goes on with the shop's own. */
export async function openStoreDesign(app: App, pages: Pages, store: Store) {
  if (!(await leaveDesign(app, pages))) return;
  designFor(app, String(store.id));
  void loadDesign(app);
  do await pages.open(<HomeShell settings={<StoreOverview store={store} />} />);
  while (!(await leaveDesign(app, pages)));
  designFor(app, null);
  void loadDesign(app);
}
