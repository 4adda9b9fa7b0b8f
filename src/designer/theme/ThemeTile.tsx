import { useThemeEditor } from '../../app_context/themeEditor';
import { useAppModel } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PageTile } from '../../editor_kit/PageTile';
import { ownThemeOf } from '../../theme_store/ownTheme';

/** Opens the theme that a page has for itself. */
export function ThemeTile({ page }: { page: object }) {
  const { design } = useAppModel();
  const openEditor = useThemeEditor({ store: ownThemeOf(page), document: design.documentOf(page) });
  return <PageTile label="Theme" icon={editorIcon('palette_outlined')} onPress={openEditor} />;
}
