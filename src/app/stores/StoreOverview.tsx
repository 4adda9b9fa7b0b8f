import { useAppModel } from '../../app_context/useApp';
import { useSave } from '../../editor_kit/documents/useSave';
import { SaveButtonBar } from '../../editor_kit/SaveButtonBar';
import type { Store } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { NetworkImage } from '../../toolkit/content/NetworkImage';
import { Page } from '../../toolkit/navigation/Page';
import { SiteTitle } from '../SiteTitle';
import './StoreOverview.css';

/** The last tab while the app of one vendor is designed. */
export function StoreOverview({ store }: { store: Store }) {
  const model = useAppModel();
  const save = useSave();
  return (
    <Page
      title={<SiteTitle />}
      bottomBar={<SaveButtonBar label="Publish" onSave={() => save(model.design.homePage)} />}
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
