import { useContext } from 'react';
import { currentSite } from '../../model/currentSite';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import { StackContext, useViews } from '../../toolkit/navigation/useViews';
import { firstTab } from '../firstTab';

/** Returns a function that lets the owner connect a shop and log in to it, and then shows its home page. */
export function useAddSite(): () => Promise<void> {
  const { open } = useViews();
  const stack = useContext(StackContext);
  return async () => {
    const pages = await loadForPress(Promise.all([import('./AddAccountPage'), import('./LoginPage')]));
    if (!pages) return;
    const [{ AddAccountPage }, { LoginPage }] = pages;
    const shop = await open<'new' | 'known'>(<AddAccountPage />);
    if (!shop) return;
    // OpenCart sites can be designed without a login.
    if (shop === 'new' && currentSite.site.type !== 'opencart') await open(<LoginPage />);
    firstTab.set(0);
    stack?.closeAll();
  };
}
