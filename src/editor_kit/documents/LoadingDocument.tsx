import { observer } from 'mobx-react-lite';
import { useContext, useEffect } from 'react';
import { loadDocument } from '../../api/loadDocument';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { LoadingNotice } from '../../toolkit/content/LoadingNotice';
import { Notice } from '../../toolkit/content/Notice';
import { LoginButtonContext } from './LoginButtonContext';

/** Loads a document, and shows the progress in place of its content. */
export const LoadingDocument = observer(function LoadingDocument({ document }: { document: SavedDocument }) {
  const app = useApp();
  const LoginButton = useContext(LoginButtonContext);
  const { name, loadProblem, needsLogin } = document;
  const load = () => {
    document.loadProblem = '';
    void loadDocument(app, document).catch(() => {});
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each document
  useEffect(load, [document]);
  if (!loadProblem || !needsLogin) return <LoadingNotice name={name} problem={loadProblem} onTryAgain={load} />;
  return (
    <Notice icon={editorIcon('key')} title={`The ${name} didn’t load`} action={<LoginButton onLogin={load} />}>
      {loadProblem}
    </Notice>
  );
});
