import { usePages } from '../../toolkit/navigation/usePages';

/** Opens the page that connects a site; gives true when one was added. */
export function useAddSite(): () => Promise<boolean | undefined> {
  const { open } = usePages();
  return async () => {
    const { AddAccountPage } = await import('./AddAccountPage');
    return open<boolean>(<AddAccountPage />);
  };
}
