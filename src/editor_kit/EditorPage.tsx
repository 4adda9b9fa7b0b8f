import { observer } from 'mobx-react-lite';
import type { SavedDocument } from '../model/documents/SavedDocument';
import { Page, type PageProps } from '../toolkit/navigation/Page';
import { LoadingDocument } from './documents/LoadingDocument';
import { SaveBar, type SaveBarProps, SaveBarWithDrafts } from './documents/SaveBar';
import { SaveBarContext, useSaveBar } from './documents/SaveBarContext';
import { useRefreshedDocument } from './documents/useRefreshedDocument';
import { PreviewedPage, type PreviewedPageProps } from './PreviewedPage';

export interface EditorPageProps extends Partial<PreviewedPageProps>, Pick<SaveBarProps<unknown>, 'secondDocument'> {
  /** The document that the page loads, edits and saves. */
  document?: SavedDocument;
  /** False lets pictures use the page's whole width. */
  isNarrow?: PageProps['isNarrow'];
}

export const EditorPage = observer(function EditorPage(props: EditorPageProps) {
  const { document, secondDocument, preview, children, actions, floatingButton, isNarrow = true, ...title } = props;
  const note = useRefreshedDocument(document);
  const isAwaited = document && !document.isLoaded;
  const ofWhole = useSaveBar();
  const { bottomBar = ofWhole } = title;
  const saveBar = document && <SaveBarWithDrafts document={document} secondDocument={secondDocument} />;
  const page = isAwaited ? title : { ...title, actions, floatingButton, bottomBar: saveBar ?? bottomBar };
  const content = isAwaited ? <LoadingDocument document={document} /> : (preview ?? children);
  const shown = preview ? (
    <PreviewedPage {...page} note={note} preview={content}>
      {!isAwaited && children}
    </PreviewedPage>
  ) : (
    <Page isNarrow={isNarrow} {...page}>
      {note}
      {content}
    </Page>
  );
  if (!document) return shown;
  return (
    <SaveBarContext value={<SaveBar document={document} secondDocument={secondDocument} />}>{shown}</SaveBarContext>
  );
});
