import { createContext, useContext } from 'react';
import type { App } from '../api/App';

/** The running application. Sample shops and tests put an `App` of their own around what they show. */
export const AppContext = createContext<App | null>(null);

export function useApp(): App {
  const app = useContext(AppContext);
  if (!app) throw new Error('There is no AppContext around this component.');
  return app;
}

export const useAppModel = () => useApp().model;
