import {
  createContext,
  type ReactElement,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
} from 'react';
import { useMediaQuery, wideWindow } from '../layouts/useMediaQuery';
import { useThemeOfViews } from '../theme/ThemeScope';
import type { OpenView, Place, ViewStack } from './ViewStack';

export const StackContext = createContext<ViewStack | null>(null);
export const ViewContext = createContext<OpenView | null>(null);
/** Where that opens which is opened from here. */
export const PlaceContext = createContext<Place>('over');

export interface Views {
  /**
   * Opens a page, a dialog or a panel above all others. Gives its result, and nothing when the owner goes back. Without a
   * place it opens where all does that is opened from there.
   */
  open<Result = undefined>(content: ReactElement, place?: Place): Promise<Result | undefined>;
  /** The card that was touched grows into the page, and on the way back the page shrinks into the card. */
  openFrom<Result = undefined>(card: Element, page: ReactElement): Promise<Result | undefined>;
  /** Closes the page, dialog or panel around this component. */
  close(result?: unknown): void;
  /** False on an application's first page. */
  canGoBack: boolean;
}

export function useViews(): Views {
  const stack = useContext(StackContext);
  const view = useContext(ViewContext);
  const theme = useThemeOfViews();
  const place = useContext(PlaceContext);
  return useMemo(() => {
    const open = <Result>(content: ReactElement, wanted = place, card?: Element) => {
      if (!stack) throw new Error('Pages open in a PageStack, and there is none around this component.');
      return stack.open<Result>(content, theme, wanted, view, card);
    };
    return {
      open,
      openFrom: (card, page) => open(page, place, card),
      close: (result) => view?.close(result),
      canGoBack: view !== null,
    };
  }, [stack, view, theme, place]);
}

/**
 * For a page with "Save": what it is closed with when the owner goes on elsewhere, beside the phone, without having saved.
 * Undefined where nothing was changed. The way back throws it away, and says so.
 */
export function useUnsavedInput(input: () => unknown) {
  const view = useContext(ViewContext);
  useLayoutEffect(() => {
    if (view) view.unsavedInput = input;
  });
}

/** Back closes what is open on the page, too, before it leaves the page. */
export function useCloseOnBack(isOpen: boolean, onClose: () => void): void {
  const stack = useContext(StackContext);
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isOpen) return stack?.closeOnBack({ close: () => close() });
  }, [isOpen, stack]);
}

/** For a page that needs all the window, wherever it was opened from. */
export function useWholeWindow(isNeeded = true): void {
  const view = useContext(ViewContext);
  useLayoutEffect(() => {
    if (isNeeded) view?.coverAll();
  }, [view, isNeeded]);
}

/** For observers: whether the page around leaves another one in view. */
export function useIsBeside(): boolean {
  const view = useContext(ViewContext);
  return useMediaQuery(wideWindow) && view !== null && view.place !== 'over';
}
