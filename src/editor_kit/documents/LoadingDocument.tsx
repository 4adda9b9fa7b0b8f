import { useEffect, useState } from 'react';
import { loadDocument } from '../../api/loadDocument';
import { problemText } from '../../api/withProgress';
import { useApp } from '../../app_context/useApp';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { LoadingNotice } from '../../toolkit/content/LoadingNotice';

/** Loads a document, and shows the progress in place of its content. */
export function LoadingDocument({ document }: { document: SavedDocument }) {
  const app = useApp();
  const [problem, setProblem] = useState('');
  const load = () => {
    setProblem('');
    return loadDocument(app, document).catch((error) => setProblem(problemText(error)));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each document
  useEffect(() => void load(), [document]);
  return <LoadingNotice name={document.name} problem={problem} onTryAgain={load} />;
}
