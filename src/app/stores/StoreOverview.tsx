import type { Store } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { NetworkImage } from '../../toolkit/content/NetworkImage';
import { Page } from '../../toolkit/navigation/Page';
import { BottomAction } from '../BottomAction';
import { PublishButton } from '../PublishButton';
import { SiteTitle } from '../SiteTitle';
import './StoreOverview.css';

/** The last tab while the app of one vendor is designed. */
export function StoreOverview({ store }: { store: Store }) {
  return (
    <Page
      title={<SiteTitle />}
      bottomBar={
        <BottomAction>
          <PublishButton />
        </BottomAction>
      }
    >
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
