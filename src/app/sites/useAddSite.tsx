import { usePages } from '../../toolkit/navigation/usePages';
import { loadForPress } from '../loadForPress';

/** Opens the page that connects a site; gives true when one was added. */
export function useAddSite(): () => Promise<boolean | undefined> {
  const { open } = usePages();
  return async () => {
    const loaded = await loadForPress(import('./AddAccountPage'));
    return loaded && open<boolean>(<loaded.AddAccountPage />);
  };
}
