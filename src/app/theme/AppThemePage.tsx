import { observer } from 'mobx-react-lite';
import { useApp } from '../../app_context/useApp';
import { SaveBar } from '../../editor_kit/documents/SaveBar';
import { SaveButtonBar } from '../../editor_kit/SaveButtonBar';
import { themeDocument } from '../../theme_store/themeDocument';
import { Button } from '../../toolkit/controls/Button';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { SiteTitle } from '../SiteTitle';
import { useAddSite } from '../sites/useAddSite';
import './AppThemePage.css';
import { ThemeSample } from './ThemeSample';

/** How the shop's app looks, and the way out for it. */
export const AppThemePage = observer(function AppThemePage() {
  const { model, themeStore } = useApp();
  const addSite = useAddSite();
  const { open } = useViews();
  const openPanels = async () => {
    const loaded = await loadForPress(import('../../theme_editor/ThemePanelsPage'));
    if (loaded) open(<loaded.ThemePanelsPage store={themeStore} />);
  };
  const saveBar = model.currentSite.url ? (
    <SaveBar document={model.design.document(themeDocument(themeStore))} />
  ) : (
    <SaveButtonBar label="Save" onSave={addSite} />
  );
  return (
    <Page title={<SiteTitle />} bottomBar={saveBar}>
      <div className="app-theme-page">
        <p>Your app by day and by night</p>
        <ThemeSample brightness="light" />
        <ThemeSample brightness="dark" />
        <p>
          <Button kind="tonal" onPress={openPanels}>
            Flex Theme
          </Button>
        </p>
      </div>
    </Page>
  );
});
