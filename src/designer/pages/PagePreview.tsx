import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import { AwaitedDocument } from '../../editor_kit/documents/AwaitedDocument';
import { PreviewedPage } from '../../editor_kit/PreviewedPage';
import { documentKinds } from '../../model/documents/documentKinds';
import type { PageSummary } from '../../model/pages';
import { DesignedPage } from './DesignedPage';

/** A page to be looked at: a tap changes nothing. */
export const PagePreview = observer(function PagePreview({ entry }: { entry: PageSummary }) {
  const document = useAppModel().design.document(documentKinds.page(entry));
  const { isLoaded, content } = document;
  const page = isLoaded ? <DesignedPage page={content} /> : <AwaitedDocument document={document} />;
  return (
    <PreviewedPage
      title={isLoaded ? content.title : entry.title}
      preview={<BlockEditorContext value={null}>{page}</BlockEditorContext>}
    />
  );
});
