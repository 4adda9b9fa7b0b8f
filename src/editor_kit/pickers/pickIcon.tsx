import { loadForPress } from '../../toolkit/navigation/loadForPress';
import type { Views } from '../../toolkit/navigation/useViews';

/** Lets the owner pick an icon and gives its name, as a design stores it. Gives nothing when the owner goes back. */
export async function pickIcon({ open }: Views, current: string): Promise<string | undefined> {
  const loaded = await loadForPress(import('./IconPickerPage'));
  return loaded && open(<loaded.IconPickerPage current={current} />);
}
