import { observer } from 'mobx-react-lite';
import { useApp } from '../../app_context/useApp';
import { ThemeOverview } from '../../designer/theme/ThemeOverview';
import { BottomButton } from '../../editor_kit/BottomButton';
import { SaveBarWithDrafts } from '../../editor_kit/documents/SaveBar';
import { documentKinds } from '../../model/documents/documentKinds';
import { Button } from '../../toolkit/controls/Button';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { NoDesignYet } from '../home/NoDesignYet';
import { SiteTitle } from '../SiteTitle';
import { openAddSite } from '../sites/openAddSite';

/** The "Theme" tab, where the owner designs how the shop's app looks. */
export const AppThemePage = observer(function AppThemePage() {
  const { model, themeStore, services } = useApp();
  const views = useViews();
  const document = model.currentSite.url ? model.design.document(documentKinds.theme) : undefined;
  const saveBar = document ? (
    <SaveBarWithDrafts document={document} />
  ) : (
    <BottomButton label="Save" onPress={() => openAddSite(views)} />
  );
  // The site's theme comes with the design, and would replace what was changed before.
  const isMissing = model.designProblem !== null;
  return (
    <Page title={<SiteTitle />} bottomBar={!isMissing && saveBar}>
      {isMissing ? (
        <NoDesignYet />
      ) : (
        <ThemeOverview store={themeStore} document={document}>
          {services.templates && model.design.homePage.isLoaded && <TemplatesButton />}
        </ThemeOverview>
      )}
    </Page>
  );
});

function TemplatesButton() {
  const { open } = useViews();
  const openTemplates = async () => {
    const loaded = Promise.all([
      import('../../designer/templates/TemplatesPage'),
      import('../../designer/templates/theme_templates/themeTemplates'),
    ]);
    void open(loaded.then(([{ TemplatesPage }, { themeTemplates }]) => <TemplatesPage kind={themeTemplates} />));
  };
  return (
    <Button kind="tonal" onPress={openTemplates}>
      Theme Templates
    </Button>
  );
}
