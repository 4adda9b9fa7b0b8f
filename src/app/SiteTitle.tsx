import { observer } from 'mobx-react-lite';
import { useAppModel } from '../blocks/preview/AppContext';
import { htmlToPlainText } from '../platform/htmlToPlainText';
import './SiteTitle.css';

/** Which shop is being worked on: the title of the three first pages. */
export const SiteTitle = observer(function SiteTitle() {
  const { name, url } = useAppModel().currentSite.site;
  return (
    <h1 className="site-title">
      {htmlToPlainText(name) || url || 'vantaro'}
      {name && <small>{url}</small>}
    </h1>
  );
});
