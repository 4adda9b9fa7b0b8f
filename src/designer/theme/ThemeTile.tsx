import { useThemeEditor } from '../../app_context/themeEditor';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PageTile } from '../../editor_kit/PageTile';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';

/** Leads to the theme that a page has for itself. */
export function ThemeTile({ store }: { store: ThemeSettingsStore }) {
  const openEditor = useThemeEditor(store);
  return <PageTile label="Theme" icon={editorIcon('palette_outlined')} onPress={openEditor} />;
}
