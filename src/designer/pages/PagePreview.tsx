import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { AwaitedDocument } from '../../editor_kit/documents/AwaitedDocument';
import { PreviewedPage } from '../../editor_kit/PreviewedPage';
import { documentKinds } from '../../model/documents/documentKinds';
import type { PageSummary } from '../../model/pages';
import { Notice } from '../../toolkit/content/Notice';
import { DesignedPage } from './DesignedPage';

/** A page to be looked at: a tap changes nothing. */
export const PagePreview = observer(function PagePreview({ entry }: { entry: PageSummary }) {
  const document = useAppModel().design.document(documentKinds.page(entry));
  const { isLoaded, content } = document;
  const hasBackground = content.backgroundImage || content.backgroundVideo;
  const page = isLoaded ? (
    <DesignedPage page={content} whileEmpty={!hasBackground && <NoBlocks />} />
  ) : (
    <AwaitedDocument document={document} />
  );
  return (
    <PreviewedPage
      title={isLoaded ? content.title : entry.title}
      preview={<BlockEditorContext value={null}>{page}</BlockEditorContext>}
    />
  );
});

const NoBlocks = () => (
  <Notice icon={editorIcon('dashboard_outlined')} title="This page is empty">
    Your customers will see what you put on it.
  </Notice>
);
