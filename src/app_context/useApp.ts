import { createContext, useContext } from 'react';
import type { App } from '../api/App';

/** The running application, for every view in it: also in simulated devices and in tests. */
export const AppContext = createContext<App | null>(null);

export function useApp(): App {
  const app = useContext(AppContext);
  if (!app) throw new Error('There is no AppContext around this component.');
  return app;
}

export const useAppModel = () => useApp().model;
