import { loadForPress } from '../../toolkit/navigation/loadForPress';
import type { Views } from '../../toolkit/navigation/useViews';

/** Resolves to the picked icon's name, as designs store it. */
export async function pickIcon({ open }: Views, current: string): Promise<string | undefined> {
  const loaded = await loadForPress(import('./IconPickerPage'));
  return loaded && open(<loaded.IconPickerPage current={current} />);
}
