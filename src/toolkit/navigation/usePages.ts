import { createContext, type ReactElement, useContext, useMemo } from 'react';
import { useThemeSource } from '../theme/ThemeScope';
import type { OpenView, ViewStack } from './ViewStack';

export const StackContext = createContext<ViewStack | null>(null);
export const ViewContext = createContext<OpenView | null>(null);

export interface Pages {
  /** Opens a page, a dialog or a panel above all others. Gives its result, and nothing when the owner goes back. */
  open<Result = undefined>(content: ReactElement): Promise<Result | undefined>;
  /** Closes the page, dialog or panel around this component. */
  close(result?: unknown): void;
  /** False on an application's first page. */
  canGoBack: boolean;
}

export function usePages(): Pages {
  const stack = useContext(StackContext);
  const view = useContext(ViewContext);
  const theme = useThemeSource();
  return useMemo(
    () => ({
      open: (content) => {
        if (!stack) throw new Error('Pages open in a PageStack, and there is none around this component.');
        return stack.open(content, theme);
      },
      close: (result) => view?.close(result),
      canGoBack: view !== null,
    }),
    [stack, view, theme],
  );
}
