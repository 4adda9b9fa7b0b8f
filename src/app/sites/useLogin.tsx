import { useContext } from 'react';
import { useAppModel } from '../../app_context/useApp';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import { StackContext, useViews } from '../../toolkit/navigation/useViews';

/** Returns a function that lets the owner log in to the current site. */
export function useLogin(): () => Promise<void> {
  const model = useAppModel();
  const { open } = useViews();
  const stack = useContext(StackContext);
  return async () => {
    const loaded = await loadForPress(import('./LoginPage'));
    if (!loaded) return;
    const { design } = model;
    await open(<loaded.LoginPage />);
    // Open pages still show the previous design, and further changes in them would be lost.
    if (design !== model.design) stack?.closeAll();
  };
}
