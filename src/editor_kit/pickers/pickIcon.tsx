import type { Views } from '../../toolkit/navigation/useViews';
import { IconPickerPage } from './IconPickerPage';

/** Lets the owner pick an icon and gives its name, as a design stores it. Gives nothing when the owner goes back. */
export const pickIcon = ({ open }: Views, current: string): Promise<string | undefined> =>
  open(<IconPickerPage current={current} />);
