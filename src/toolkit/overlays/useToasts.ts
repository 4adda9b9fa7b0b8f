import { useContext } from 'react';
import { StackContext } from '../navigation/useViews';
import type { ToastQueue } from './ToastQueue';

/** The toasts of the surrounding `PageStack`. */
export function useToasts(): ToastQueue {
  const stack = useContext(StackContext);
  if (!stack) throw new Error('Toasts are shown in a PageStack, and there is none around this component.');
  return stack.toasts;
}
