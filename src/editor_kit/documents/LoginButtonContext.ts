import { type ComponentType, createContext } from 'react';

/** The button that lets the owner log in, for rooms that may not import it. `app/` provides the value. */
export const LoginButtonContext = createContext<ComponentType<{ onLogin: () => unknown }>>(() => null);
