import { useContext, useEffect, useState } from 'react';
import { loadDocument } from '../../api/loadDocument';
import { useApp } from '../../app_context/useApp';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { Note } from '../../toolkit/content/Note';
import { RetryButtonContext } from '../../toolkit/content/RetryButton';

/**
 * Loads the document's newest version, since another device may have saved it. Returns a note while that fails. Call
 * this in an observer.
 */
export function useRefreshedDocument(document?: SavedDocument) {
  const app = useApp();
  const RetryButton = useContext(RetryButtonContext);
  const [isBusy, setBusy] = useState(false);
  const load = async () => {
    setBusy(true);
    await loadDocument(app, document!).catch(() => {});
    setBusy(false);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each document
  useEffect(() => {
    if (document?.isLoaded && document.kind.load) void load();
  }, [document]);
  if (!document?.isLoaded || !document.loadProblem) return null;
  const { name, loadProblem } = document;
  return (
    <Note
      title="This may be an older version"
      actions={<RetryButton kind="text" isPending={isBusy} problem={loadProblem} onRetry={load} />}
    >
      The newest version of the {name} didn’t load. {loadProblem.message}
    </Note>
  );
}
