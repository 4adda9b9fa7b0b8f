import type { Views } from '../../toolkit/navigation/useViews';

/** Resolves to the picked icon's name, as designs store it. */
export const pickIcon = ({ open }: Views, current: string) =>
  open<string>(import('./IconPickerPage').then((it) => <it.IconPickerPage current={current} />));
