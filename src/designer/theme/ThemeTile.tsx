import { compareStructural } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useThemeEditor } from '../../app_context/themeEditor';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PageTile } from '../../editor_kit/PageTile';
import { ownThemeOf } from '../../theme_store/ownTheme';
import type { Themes } from '../../toolkit/theme/ThemeScope';

const haveSameColors = (one: Themes, other: Themes) =>
  (['light', 'dark'] as const).every((side) => compareStructural(one.theme(side).colors, other.theme(side).colors));

/** Opens the theme that a page has for itself. A saved page keeps its colours when those of the shop change. */
export const ThemeTile = observer(function ThemeTile({ page }: { page: object }) {
  const { model, themeStore } = useApp();
  const store = ownThemeOf(page);
  const openEditor = useThemeEditor({ store, document: model.design.documentOf(page) });
  return (
    <PageTile
      label="Theme"
      value={!haveSameColors(store, themeStore) && 'Its colors differ from your shop’s'}
      icon={editorIcon('palette_outlined')}
      onPress={openEditor}
    />
  );
});
