import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import type { App } from '../api/App';
import { AppContext } from '../blocks/preview/AppContext';
import { BlockEditorContext } from '../blocks/preview/BlockEditorContext';
import type { Block } from '../model/block';
import { useMediaQuery } from '../toolkit/layouts/useMediaQuery';
import { PageStack } from '../toolkit/navigation/PageStack';
import type { Pages } from '../toolkit/navigation/usePages';
import { ThemeScope } from '../toolkit/theme/ThemeScope';
import { HomeShell } from './HomeShell';
import { editors } from './home/editors';
import { StatusMessages } from './StatusMessages';

/** The editor wears the theme that is designed in it. */
export const AppRoot = observer(function AppRoot({ app }: { app: App }) {
  const { themeStore, model } = app;
  const openSettings = useCallback(
    async (block: Block, pages: Pages) => (await editors()).openBlockSettings(pages, block, model.bootstrap.blocks),
    [model],
  );
  const prefersDark = useMediaQuery('(prefers-color-scheme: dark)');
  const systemBrightness = prefersDark ? 'dark' : 'light';
  const brightness = themeStore.themeMode === 'system' ? systemBrightness : themeStore.themeMode;
  return (
    <AppContext value={app}>
      <ThemeScope theme={themeStore.theme(brightness)}>
        <BlockEditorContext value={openSettings}>
          <PageStack>
            <StatusMessages />
            <HomeShell />
          </PageStack>
        </BlockEditorContext>
      </ThemeScope>
    </AppContext>
  );
});
