import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { loadDocument } from '../../api/loadDocument';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { EditorPage } from '../../editor_kit/EditorPage';
import { PageTile } from '../../editor_kit/PageTile';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { ownThemeOf } from '../../theme_store/ownTheme';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { OwnTheme } from '../theme/OwnTheme';
import { ThemeOverview } from '../theme/ThemeOverview';
import { useThemedDocument } from '../theme/useThemedDocument';
import { type StaffApp, staffApps } from './staffApps';

/** The settings of an app for the shop's staff, shown in that app's own theme. */
export const StaffAppPage = observer(function StaffAppPage({ name }: { name: keyof typeof staffApps }) {
  const app = useApp();
  const staffApp: StaffApp = staffApps[name];
  const theme = useThemedDocument(staffApp.theme);
  // If the theme can't be loaded, the page behind "Theme" tells the owner, so this page doesn't.
  useEffect(() => void loadDocument(app, theme).catch(() => {}), [app, theme]);
  return (
    <OwnTheme document={theme}>
      <Tiles title={staffApp.title} theme={theme} Settings={staffApp.Settings} />
    </OwnTheme>
  );
});

interface TilesProps extends Pick<StaffApp, 'title' | 'Settings'> {
  theme: SavedDocument<object>;
}

/** A component of its own within `OwnTheme`, so that pages opened from here get the staff app's theme, too. */
function Tiles({ title, theme, Settings }: TilesProps) {
  const { open } = useViews();
  return (
    <Page isNarrow title={title}>
      <PageTile label="Theme" icon={editorIcon('palette_outlined')} onPress={() => open(<ThemePage theme={theme} />)} />
      {Settings && (
        <PageTile label="Settings" icon={editorIcon('settings_outlined')} onPress={() => open(<Settings />)} />
      )}
    </Page>
  );
}

const ThemePage = ({ theme }: Pick<TilesProps, 'theme'>) => (
  <EditorPage isNarrow={false} title="Theme" document={theme}>
    <ThemeOverview store={ownThemeOf(theme.content)} document={theme} />
  </EditorPage>
);
