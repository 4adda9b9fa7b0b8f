import { useContext, useEffect, useState } from 'react';
import { loadDocument } from '../../api/loadDocument';
import { useApp } from '../../app_context/useApp';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { Note } from '../../toolkit/content/Note';
import { Button } from '../../toolkit/controls/Button';
import { LoginButtonContext } from './LoginButtonContext';

/**
 * Loads the document's newest version, since another device may have saved it. Returns a note while that fails. Call
 * this in an observer.
 */
export function useRefreshedDocument(document?: SavedDocument) {
  const app = useApp();
  const LoginButton = useContext(LoginButtonContext);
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
  const tryAgain = document.needsLogin ? (
    <LoginButton onLogin={load} />
  ) : (
    <Button kind="text" isPending={isBusy} onPress={load}>
      Try again
    </Button>
  );
  return (
    <Note title="This may be an older version" actions={tryAgain}>
      The newest version of the {document.name} didn’t load. {document.loadProblem}
    </Note>
  );
}
