import { useContext } from 'react';
import { currentSite } from '../../model/currentSite';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import { StackContext, useViews } from '../../toolkit/navigation/useViews';
import { selectedTab } from '../selectedTab';

/** Returns a function that lets the owner connect a shop and log in to it, and then shows its home page. */
export function useAddSite(): () => Promise<void> {
  const { open } = useViews();
  const stack = useContext(StackContext);
  return async () => {
    const pages = await loadForPress(Promise.all([import('./AddSitePage'), import('./LoginPage')]));
    if (!pages) return;
    const [{ AddSitePage }, { LoginPage }] = pages;
    const shop = await open<'new' | 'known'>(<AddSitePage />);
    if (!shop) return;
    // OpenCart sites can be designed without a login.
    if (shop === 'new' && currentSite.site.type !== 'opencart') await open(<LoginPage />);
    selectedTab.set(0);
    stack?.closeAll();
  };
}
