import { useContext } from 'react';
import type { App } from '../../api/App';
import { useApp } from '../../app_context/useApp';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import { StackContext, useViews, type Views } from '../../toolkit/navigation/useViews';
import { changesKept } from '../leaveDesign';

/** Lets the owner log in to the current site. True if the same design is open after the login. */
export async function openLogin({ model }: App, { open }: Views): Promise<boolean> {
  const loaded = await loadForPress(import('./LoginPage'));
  if (!loaded) return false;
  const { design, statusSubject } = model;
  design.detectChanges();
  const kept = changesKept(model);
  const isLoggedIn = await open<boolean>(<loaded.LoginPage />);
  if (design === model.design) return isLoggedIn === true;
  const { vendor, homePage, dirtyDocuments, lostOnClose } = design;
  // Of what waited for its vendor's login, the vendor has read this at the logout.
  const isNews = vendor !== model.design.vendor && homePage.isLoaded;
  if (isNews && dirtyDocuments.length > 0 && lostOnClose.length === 0) statusSubject.send(kept);
  return false;
}

/** Returns `openLogin` for a view that may have pages of the design around it. */
export function useLogin(): () => Promise<boolean> {
  const app = useApp();
  const views = useViews();
  const stack = useContext(StackContext);
  return async () => {
    const { design } = app.model;
    const goesOn = await openLogin(app, views);
    // Open pages still show the previous design, and further changes in them would be lost.
    if (design !== app.model.design) stack?.closeAll();
    return goesOn;
  };
}
