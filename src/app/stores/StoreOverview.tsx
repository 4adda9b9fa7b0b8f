import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { detailOfSaved } from '../../editor_kit/documents/detailOfSaved';
import { SaveBarWithDrafts } from '../../editor_kit/documents/SaveBar';
import { PageTile } from '../../editor_kit/PageTile';
import { settingsOf } from '../../model/documents/documentKinds';
import type { Store } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { NetworkImage } from '../../toolkit/content/NetworkImage';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { SiteTitle } from '../SiteTitle';
import './StoreOverview.css';

/** The "Settings" tab while one vendor's app is being designed. */
export const StoreOverview = observer(function StoreOverview({ store }: { store: Store }) {
  const { design, currentSite } = useAppModel();
  const { open } = useViews();
  const openSettings = () =>
    open(import('../../designer/settings/SiteSettingsPage').then((it) => <it.SiteSettingsPage />));
  return (
    <Page
      isNarrow
      title={<SiteTitle />}
      bottomBar={<SaveBarWithDrafts hasAllDrafts document={design.homePage} label="Publish" />}
    >
      <div className="store-overview">
        <div className="store-banner">
          <NetworkImage address={store.banner || store.icon} />
        </div>
        <h2>{htmlToPlainText(store.name ?? '')}</h2>
        <p>What you design and publish here is seen in this vendor’s app only.</p>
      </div>
      <PageTile
        label="Settings"
        icon={editorIcon('settings_outlined')}
        value={detailOfSaved(design, settingsOf(currentSite.site.type))}
        onPress={openSettings}
      />
    </Page>
  );
});
