import { observer } from 'mobx-react-lite';
import type { App } from '../api/App';
import { AppContext } from '../blocks/preview/AppContext';
import { useMediaQuery } from '../toolkit/layouts/useMediaQuery';
import { PageStack } from '../toolkit/navigation/PageStack';
import { ThemeScope } from '../toolkit/theme/ThemeScope';
import { HomeShell } from './HomeShell';
import { StatusMessages } from './StatusMessages';

/** The editor wears the theme that is designed in it. */
export const AppRoot = observer(function AppRoot({ app }: { app: App }) {
  const { themeStore } = app;
  const prefersDark = useMediaQuery('(prefers-color-scheme: dark)');
  const systemBrightness = prefersDark ? 'dark' : 'light';
  const brightness = themeStore.themeMode === 'system' ? systemBrightness : themeStore.themeMode;
  return (
    <AppContext value={app}>
      <ThemeScope theme={themeStore.theme(brightness)}>
        <PageStack>
          <StatusMessages />
          <HomeShell />
        </PageStack>
      </ThemeScope>
    </AppContext>
  );
});
