import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import type { App } from '../api/App';
import { ThemeEditorContext } from '../app_context/themeEditor';
import { AppContext, useApp } from '../app_context/useApp';
import { openBlockSettings } from '../blocks/editor/openBlockSettings';
import { BlockEditorContext, type OpenBlockEditor } from '../blocks/preview/BlockEditorContext';
import { RetryButtonContext } from '../toolkit/content/RetryButton';
import { useMediaQuery } from '../toolkit/layouts/useMediaQuery';
import { PageStack } from '../toolkit/navigation/PageStack';
import { useViews } from '../toolkit/navigation/useViews';
import { ThemeScope } from '../toolkit/theme/ThemeScope';
import { HomeShell } from './HomeShell';
import { StatusMessages } from './StatusMessages';
import { RetryButton } from './sites/RetryButton';
import { themeEditor } from './theme/themeEditor';

export function AppRoot({ app }: { app: App }) {
  const openSettings: OpenBlockEditor = (block, views, touched) =>
    openBlockSettings(views, block, app.model.design.homePage.content, touched);
  return (
    <AppContext value={app}>
      <DesignedTheme>
        <ThemeEditorContext value={themeEditor}>
          <BlockEditorContext value={openSettings}>
            <RetryButtonContext value={RetryButton}>
              <PageStack>
                <StatusMessages />
                <LastStore />
                <HomeShell />
              </PageStack>
            </RetryButtonContext>
          </BlockEditorContext>
        </ThemeEditorContext>
      </DesignedTheme>
    </AppContext>
  );
}

/** Returns to the vendor's app that the shop's owner was designing when the program was closed. Draws nothing. */
function LastStore() {
  const app = useApp();
  const views = useViews();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, at the start
  useEffect(() => {
    const { store } = app.model.whoseApp;
    if (store) void import('./stores/openStoreDesign').then((it) => it.showStoreDesign(app, views, store));
  }, []);
  return null;
}

/** Applies the designed theme to the editor. Dragging a theme setting redraws only this component. */
const DesignedTheme = observer(function DesignedTheme({ children }: { children: ReactNode }) {
  const { themeStore } = useApp();
  const { themeMode } = themeStore;
  const prefersDark = useMediaQuery('(prefers-color-scheme: dark)');
  const systemBrightness = prefersDark ? 'dark' : 'light';
  const brightness = themeMode === 'system' ? systemBrightness : themeMode;
  return (
    <ThemeScope isEditor theme={themeStore.theme(brightness)} themes={themeStore}>
      {children}
    </ThemeScope>
  );
});
