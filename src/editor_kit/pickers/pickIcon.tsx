import type { Views } from '../../toolkit/navigation/useViews';
import { IconPickerPage } from './IconPickerPage';

/** Lets the owner try icons: each tap calls back with a name that a design stores, and the pages stay open. */
export const pickIcon = ({ open }: Views, current: string, onPick: (name: string) => void): Promise<void> =>
  open(<IconPickerPage current={current} onPick={onPick} />);
