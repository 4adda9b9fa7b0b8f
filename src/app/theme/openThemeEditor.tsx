import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import type { Views } from '../../toolkit/navigation/useViews';

export async function openThemeEditor(store: ThemeSettingsStore, { open }: Views) {
  const loaded = await loadForPress(import('../../theme_editor/frame/ThemeEditorHomePage'));
  if (loaded) open(<loaded.ThemeEditorHomePage store={store} />, 'over');
}
