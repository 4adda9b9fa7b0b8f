import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { BottomButton } from '../../editor_kit/BottomButton';
import { LoadingDocument } from '../../editor_kit/documents/LoadingDocument';
import { useSave } from '../../editor_kit/documents/useSave';
import { PanelRows } from '../../editor_kit/PanelRows';
import type { AppSettings } from '../../model/appSettings';
import { documentKinds } from '../../model/documents/documentKinds';
import { Page } from '../../toolkit/navigation/Page';
import { linkRows, pushRows } from './serviceRows';

/** Settings of the shop's Firebase account, which are stored in two documents. */
export const FirebasePage = observer(function FirebasePage({ settings }: { settings: AppSettings }) {
  const { design, currentSite } = useAppModel();
  const save = useSave();
  const push = design.document(documentKinds.pushSettings(currentSite.site.type));
  const saveBoth = () => Promise.all([save(push), save(design.appSettings)]);
  const isDirty = push.isDirty || design.appSettings.isDirty;
  return (
    <Page
      isNarrow
      title="Firebase"
      bottomBar={
        push.isLoaded && <BottomButton label="Save" kind={isDirty ? 'filled' : 'outlined'} onPress={saveBoth} />
      }
    >
      {push.isLoaded ? (
        <>
          <PanelRows panel={pushRows} record={push.content} />
          <PanelRows panel={linkRows} record={settings} />
        </>
      ) : (
        <LoadingDocument document={push} />
      )}
    </Page>
  );
});
