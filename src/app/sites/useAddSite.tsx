import { loadForPress } from '../../toolkit/navigation/loadForPress';
import { useViews } from '../../toolkit/navigation/useViews';

/** Opens the page that connects a site; gives true when one was added. */
export function useAddSite(): () => Promise<boolean | undefined> {
  const { open } = useViews();
  return async () => {
    const loaded = await loadForPress(import('./AddAccountPage'));
    return loaded && open<boolean>(<loaded.AddAccountPage />);
  };
}
