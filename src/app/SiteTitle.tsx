import { observer } from 'mobx-react-lite';
import { useAppModel } from '../app_context/useApp';
import { htmlToPlainText } from '../platform/htmlToPlainText';

/** Whose app is being designed: the title of the three first pages. */
export const SiteTitle = observer(function SiteTitle() {
  const { currentSite, designedStore } = useAppModel();
  const { name, url } = currentSite.site;
  const shown = htmlToPlainText(designedStore?.name ?? name);
  return (
    <h1>
      {shown || url || 'vantaro'}
      {shown && <small>{url}</small>}
    </h1>
  );
});
