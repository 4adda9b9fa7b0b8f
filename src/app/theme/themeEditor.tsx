import type { EditedTheme } from '../../app_context/themeEditor';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import type { Views } from '../../toolkit/navigation/useViews';

const load = () => import('../../theme_editor/frame/ThemeEditorHomePage');

export const themeEditor = {
  load: () => void load().catch(() => {}),
  async open(theme: EditedTheme, { open }: Views) {
    const loaded = await loadForPress(load());
    if (loaded) open(<loaded.ThemeEditorHomePage {...theme} />, 'over');
  },
};
