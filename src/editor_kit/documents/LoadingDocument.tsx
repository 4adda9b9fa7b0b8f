import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { loadDocument } from '../../api/loadDocument';
import { useApp } from '../../app_context/useApp';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { LoadingNotice } from '../../toolkit/content/LoadingNotice';

/** Loads a document, and shows the progress in place of its content. */
export const LoadingDocument = observer(function LoadingDocument({ document }: { document: SavedDocument }) {
  const app = useApp();
  const load = () => {
    document.loadProblem = null;
    void loadDocument(app, document).catch(() => {});
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each document
  useEffect(load, [document]);
  return <LoadingNotice name={document.name} problem={document.loadProblem} onTryAgain={load} />;
});
