import { useContext } from 'react';
import { ThemeEditorContext } from '../../app_context/themeEditor';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PageTile } from '../../editor_kit/PageTile';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { useViews } from '../../toolkit/navigation/useViews';

/** Leads to the theme that a page has for itself. */
export function ThemeTile({ store }: { store: ThemeSettingsStore }) {
  const views = useViews();
  const openEditor = useContext(ThemeEditorContext);
  return <PageTile label="Theme" icon={editorIcon('palette_outlined')} onPress={() => openEditor(store, views)} />;
}
