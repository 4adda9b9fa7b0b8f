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
import type { OpenView, Place, UnsavedInput, ViewStack } from './ViewStack';

export const StackContext = createContext<ViewStack | null>(null);
export const ViewContext = createContext<OpenView | null>(null);
/** Where pages open by default from inside this context. */
export const PlaceContext = createContext<Place>('over');

/**
 * A page whose code is loaded on demand comes as a promise: `open(import('./Sale').then((it) => <it.Sale />))`. Nothing
 * opens if that gives `false`.
 */
export type Content = ReactElement | Promise<ReactElement | false>;

export interface Views {
  /**
   * Opens a page, dialog or panel above all others. Resolves to its result, or to undefined when the owner goes back.
   * The surrounding `PlaceContext` gives the default `place`.
   */
  open<Result = undefined>(content: Content, place?: Place): Promise<Result | undefined>;
  /** Opens a page that grows out of a card, and shrinks back into it on closing. */
  openFrom<Result = undefined>(card: Element, page: ReactElement): Promise<Result | undefined>;
  /** Closes the page, dialog or panel around this component. */
  close(result?: unknown): void;
  /** Closes all that lies over the application's first page. */
  closeAll(): void;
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
      async open<Result>(content: Content, wanted?: Place) {
        if (!(content instanceof Promise)) return open<Result>(content, wanted);
        const press = ++stack!.presses;
        // The event `vite:preloadError` lets the application tell the owner that a page didn’t load.
        const page = await content.catch(console.error);
        // A double tap opens one page, and so do two presses while the code loads. Whoever goes elsewhere opens none.
        return page && press === stack!.presses && !view?.isLeaving ? open<Result>(page, wanted) : undefined;
      },
      openFrom: (card, page) => open(page, place, card),
      close: (result) => view?.close(result),
      closeAll: () => stack?.closeAll(),
      canGoBack: view !== null,
    };
  }, [stack, view, theme, place]);
}

/** Going back takes the input back, and offers to keep it. It stays if another page opens in this one's place. */
export function useUnsavedInput(input: () => UnsavedInput | undefined) {
  const view = useContext(ViewContext);
  useLayoutEffect(() => {
    if (view) view.unsavedInput = input;
  });
}

/** Lets Back first close something on the page, such as an open menu. */
export function useCloseOnBack(isOpen: boolean, onClose: () => void): void {
  const stack = useContext(StackContext);
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isOpen) return stack?.closeOnBack({ close: () => close() });
  }, [isOpen, stack]);
}

/** Makes the surrounding page cover the whole window, wherever it was opened from. */
export function useWholeWindow(isNeeded = true): void {
  const view = useContext(ViewContext);
  useLayoutEffect(() => {
    if (isNeeded) view?.coverAll();
  }, [view, isNeeded]);
}

/** Tells whether another page is in view beside the surrounding one. Call this in an observer. */
export function useIsBeside(): boolean {
  const view = useContext(ViewContext);
  return useMediaQuery(wideWindow) && view !== null && view.place !== 'over';
}
