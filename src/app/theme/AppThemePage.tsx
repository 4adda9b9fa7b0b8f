import { observer } from 'mobx-react-lite';
import { useApp } from '../../app_context/useApp';
import { ThemeOverview } from '../../designer/theme/ThemeOverview';
import { SaveBar } from '../../editor_kit/documents/SaveBar';
import { SaveButtonBar } from '../../editor_kit/SaveButtonBar';
import { themeDocument } from '../../theme_store/themeDocument';
import { Page } from '../../toolkit/navigation/Page';
import { SiteTitle } from '../SiteTitle';
import { useAddSite } from '../sites/useAddSite';

/** How the shop's app looks, and the way out for it. */
export const AppThemePage = observer(function AppThemePage() {
  const { model, themeStore } = useApp();
  const addSite = useAddSite();
  const saveBar = model.currentSite.url ? (
    <SaveBar document={model.design.document(themeDocument(themeStore))} />
  ) : (
    <SaveButtonBar label="Save" onSave={addSite} />
  );
  return (
    <Page title={<SiteTitle />} bottomBar={saveBar}>
      <ThemeOverview store={themeStore} />
    </Page>
  );
});
