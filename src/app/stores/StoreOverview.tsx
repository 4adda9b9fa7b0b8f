import { useAppModel } from '../../app_context/useApp';
import { SaveBar } from '../../editor_kit/documents/SaveBar';
import type { Store } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { NetworkImage } from '../../toolkit/content/NetworkImage';
import { Page } from '../../toolkit/navigation/Page';
import { SiteTitle } from '../SiteTitle';
import './StoreOverview.css';

/** The last tab while the app of one vendor is designed. */
export function StoreOverview({ store }: { store: Store }) {
  const { design } = useAppModel();
  return (
    <Page title={<SiteTitle />} bottomBar={<SaveBar document={design.homePage} label="Publish" />}>
      <div className="store-overview">
        <div className="store-banner">
          <NetworkImage address={store.banner || store.icon} />
        </div>
        <h2>{htmlToPlainText(store.name ?? '')}</h2>
        <p>What you design and publish here is seen in this vendor’s app only.</p>
      </div>
    </Page>
  );
}
