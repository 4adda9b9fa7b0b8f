import { loadForPress } from '../../toolkit/navigation/loadForPress';
import type { Views } from '../../toolkit/navigation/useViews';

/** Lets the owner pick an icon. Resolves to its name as designs store it, or to undefined when the owner goes back. */
export async function pickIcon({ open }: Views, current: string): Promise<string | undefined> {
  const loaded = await loadForPress(import('./IconPickerPage'));
  return loaded && open(<loaded.IconPickerPage current={current} />);
}
