import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { EditorPage } from '../../editor_kit/EditorPage';
import { PanelRows } from '../../editor_kit/PanelRows';
import type { AppSettings } from '../../model/appSettings';
import { documentKinds } from '../../model/documents/documentKinds';
import { linkRows, pushRows } from './serviceRows';

/** Settings of the shop's Firebase account, which are stored in two documents. */
export const FirebasePage = observer(function FirebasePage({ settings }: { settings: AppSettings }) {
  const { design, currentSite } = useAppModel();
  const push = design.document(documentKinds.pushSettings(currentSite.site.type));
  return (
    <EditorPage title="Firebase" document={push} secondDocument={() => design.appSettings}>
      <PanelRows panel={pushRows} record={push.content} />
      <PanelRows panel={linkRows} record={settings} />
    </EditorPage>
  );
});
