import { observer } from 'mobx-react-lite';
import type { SavedDocument } from '../model/documents/SavedDocument';
import { Page } from '../toolkit/navigation/Page';
import { AwaitedDocument } from './documents/AwaitedDocument';
import { SaveBar } from './documents/SaveBar';
import { PreviewedPage, type PreviewedPageProps } from './PreviewedPage';

export interface EditorPageProps extends Partial<PreviewedPageProps> {
  /** Whose content is edited here, and saved with "Save". It is loaded first. */
  document?: SavedDocument;
  /** The site has taken it. */
  onSaved?: () => void;
}

/** A page on which something is changed: with what it is in view, where there is a preview. */
export const EditorPage = observer(function EditorPage({
  document,
  onSaved,
  preview,
  children,
  ...page
}: EditorPageProps) {
  const isAwaited = document && !document.isLoaded;
  const awaited = isAwaited && <AwaitedDocument document={document} />;
  if (isAwaited) Object.assign(page, { floatingButton: null, actions: null });
  else if (document) page.bottomBar = <SaveBar document={document} onSaved={onSaved} />;
  if (!preview)
    return (
      <Page isNarrow {...page}>
        {awaited || children}
      </Page>
    );
  return (
    <PreviewedPage {...page} preview={awaited || preview}>
      {!awaited && children}
    </PreviewedPage>
  );
});
