import type { EditedTheme } from '../../app_context/themeEditor';
import type { Views } from '../../toolkit/navigation/useViews';

const load = () => import('../../theme_editor/frame/ThemeEditorHomePage');

export const themeEditor = {
  load: () => void load().catch(() => {}),
  open: (theme: EditedTheme, { open }: Views) =>
    open(
      load().then((it) => <it.ThemeEditorHomePage {...theme} />),
      'over',
    ),
};
