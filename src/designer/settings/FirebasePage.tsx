import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { AwaitedDocument } from '../../editor_kit/documents/AwaitedDocument';
import { useSave } from '../../editor_kit/documents/useSave';
import { PanelRows } from '../../editor_kit/PanelRows';
import { SaveButtonBar } from '../../editor_kit/SaveButtonBar';
import type { AppSettings } from '../../model/appSettings';
import { documentKinds } from '../../model/documents/documentKinds';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { Page } from '../../toolkit/navigation/Page';
import { useMessages } from '../../toolkit/overlays/useMessages';
import { linkRows, pushRows } from './serviceRows';

/** The shop's account for push messages and links, which two documents share. */
export const FirebasePage = observer(function FirebasePage({ settings }: { settings: AppSettings }) {
  const { design, currentSite } = useAppModel();
  const save = useSave();
  const messages = useMessages();
  const push = design.document(documentKinds.pushSettings(currentSite.site.type));
  const saveBoth = async () => {
    const documents = [push, design.appSettings] as SavedDocument[];
    const saved = await Promise.all(documents.map(save));
    const left = documents.filter((_, index) => !saved[index]).map(({ kind }) => kind.name);
    if (left.length > 0) messages.show({ kind: 'error', text: `Not saved: ${left.join(' and ')}` });
  };
  const isChanged = push.isChanged || design.appSettings.isChanged;
  return (
    <Page
      isNarrow
      title="Firebase"
      bottomBar={
        push.isLoaded && <SaveButtonBar label="Save" kind={isChanged ? 'filled' : 'tonal'} onSave={saveBoth} />
      }
    >
      {push.isLoaded ? (
        <>
          <PanelRows panel={pushRows} record={push.content} />
          <PanelRows panel={linkRows} record={settings} />
        </>
      ) : (
        <AwaitedDocument document={push} />
      )}
    </Page>
  );
});
