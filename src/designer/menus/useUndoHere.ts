import { useContext } from 'react';
import type { Undo } from '../../model/undo';
import { ViewContext } from '../../toolkit/navigation/useViews';

/**
 * Gives a function that ends the offer of an "Undo" with this page. On the page of another menu, it would read as if that
 * menu had changed.
 */
export function useUndoHere() {
  const view = useContext(ViewContext);
  return (undo: Undo): Undo =>
    Object.assign(() => undo(), { isOver: () => Boolean(view?.isLeaving || undo.isOver?.()) });
}
