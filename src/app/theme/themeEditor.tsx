import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import type { Views } from '../../toolkit/navigation/useViews';

const load = () => import('../../theme_editor/frame/ThemeEditorHomePage');

export const themeEditor = {
  load: () => void load().catch(() => {}),
  async open(store: ThemeSettingsStore, { open }: Views) {
    const loaded = await loadForPress(load());
    if (loaded) open(<loaded.ThemeEditorHomePage store={store} />, 'over');
  },
};
