import type { ReactElement } from 'react';
import { changeWithUndo } from '../../model/undo';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { themeSettingKeys } from '../../theming/settings';
import { useViews } from '../../toolkit/navigation/useViews';
import { useToasts } from '../../toolkit/overlays/useToasts';

export interface Overwrite {
  /** Asked first. Only the button that agrees gives an answer. */
  question?: ReactElement | false;
  /** Said afterwards, with the way back. Not needed where nothing that was chosen gets lost. */
  outcome?: string;
}

/** Changes many settings of a theme at one tap, and offers to take just that back. */
export function useOverwrite(store: ThemeSettingsStore) {
  const { open } = useViews();
  const toasts = useToasts();
  return async ({ question, outcome }: Overwrite, change: () => void) => {
    if (question && !(await open<boolean>(question))) return;
    const undo = changeWithUndo(store, themeSettingKeys, change);
    if (outcome) toasts.offerUndo(outcome, undo);
  };
}
