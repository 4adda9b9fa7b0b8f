import type { ReactElement } from 'react';
import { changeWithUndo } from '../../model/undo';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { useViews } from '../../toolkit/navigation/useViews';
import { useToasts } from '../../toolkit/overlays/useToasts';

export interface BulkChange {
  /** A dialog that opens first. Nothing changes unless the owner confirms it. */
  question?: ReactElement | false;
  /** Text of the toast that offers to undo the change. Without it no toast appears. */
  outcome?: string;
}

/** Gives a function that changes many settings of a theme at once and offers to undo that. */
export function useBulkChange(store: ThemeSettingsStore) {
  const { open } = useViews();
  const toasts = useToasts();
  return async ({ question, outcome }: BulkChange, change: () => void) => {
    if (question && !(await open<boolean>(question))) return;
    const undo = changeWithUndo(change);
    if (outcome) toasts.offerUndo(outcome, undo, store);
  };
}
