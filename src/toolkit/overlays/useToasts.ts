import { createContext, useContext } from 'react';
import type { ToastQueue } from './ToastQueue';

export const ToastContext = createContext<ToastQueue | null>(null);

/** The toasts of the surrounding `PageStack`. */
export function useToasts(): ToastQueue {
  const toasts = useContext(ToastContext);
  if (!toasts) throw new Error('Toasts are shown in a PageStack, and there is none around this component.');
  return toasts;
}
