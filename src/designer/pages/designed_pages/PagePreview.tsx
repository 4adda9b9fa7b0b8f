import { observer } from 'mobx-react-lite';
import { BlockEditorContext } from '../../../blocks/preview/BlockEditorContext';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { AwaitedDocument } from '../../../editor_kit/documents/AwaitedDocument';
import { PreviewedPage } from '../../../editor_kit/PreviewedPage';
import type { PageSummary } from '../../../model/pages';
import { themeStoreOf } from '../../../theme_store/pageDocument';
import { Notice } from '../../../toolkit/content/Notice';
import { OwnTheme } from '../../OwnTheme';
import { DesignedPage } from './DesignedPage';
import { usePageDocument } from './usePageDocument';

/** A page to be looked at: a tap changes nothing. */
export const PagePreview = observer(function PagePreview({ entry }: { entry: PageSummary }) {
  const document = usePageDocument(entry);
  const { isLoaded, content } = document;
  const hasBackground = content.backgroundImage || content.backgroundVideo;
  const page = isLoaded ? (
    <DesignedPage page={content} whileEmpty={!hasBackground && <NoBlocks />} />
  ) : (
    <AwaitedDocument document={document} />
  );
  return (
    <OwnTheme themes={themeStoreOf(content)}>
      <PreviewedPage
        title={isLoaded ? content.title : entry.title}
        preview={<BlockEditorContext value={null}>{page}</BlockEditorContext>}
      />
    </OwnTheme>
  );
});

const NoBlocks = () => (
  <Notice icon={editorIcon('dashboard_outlined')} title="This page is empty">
    Your customers will see what you put on it.
  </Notice>
);
