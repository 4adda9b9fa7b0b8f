import { observer } from 'mobx-react-lite';
import { useAppModel } from '../app_context/useApp';
import type { AppModel } from '../model/AppModel';
import { htmlToPlainText } from '../platform/htmlToPlainText';

/** The name of the vendor whose app is being designed, whether the shop's owner or the vendor designs it. */
function vendorOf({ design, whoseApp: { store }, shopData: { user, stores } }: AppModel): string | null | undefined {
  if (store && String(store.id) === design.vendor) return store.name;
  if (!design.vendor) return undefined;
  return stores.find(({ id }) => id === user.id)?.name || user.first_name || user.username;
}

export const SiteTitle = observer(function SiteTitle() {
  const model = useAppModel();
  const { name, url } = model.currentSite.site;
  const vendor = vendorOf(model);
  const shown = htmlToPlainText(vendor || name);
  return (
    <h1>
      {shown || url || 'vantaro'}
      {shown && <small>{vendor ? `A vendor of ${htmlToPlainText(name) || url}` : url}</small>}
    </h1>
  );
});
