import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import type { App } from '../../api/App';
import { AppContext } from '../../app_context/useApp';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { PageStack } from '../../toolkit/navigation/PageStack';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import { ThemeEditorHomePage } from '../frame/ThemeEditorHomePage';

const store = new ThemeSettingsStore();
store.isLargeGridView = true;
const app = { themeStore: store } as App;
const Theme = observer(({ children }: { children: ReactNode }) => (
  <ThemeScope theme={store.theme('light')}>{children}</ThemeScope>
));

const stage = (element: HTMLElement) => {
  element.style.height = '100vh';
  flushSync(() =>
    createRoot(element).render(
      <Theme>
        <PageStack>
          <AppContext value={app}>
            <ThemeEditorHomePage store={store} />
          </AppContext>
        </PageStack>
      </Theme>,
    ),
  );
};

let step = 0;
const drag = (setting: 'defaultRadius' | 'cardBorderRadius') => ({
  stage,
  round: () => flushSync(() => store.set(setting, ++step % 30)),
  budget: 'one frame, 16 ms',
});

/** One step of a dragged slider, with all panels open and a phone beside them. */
export default {
  'the radius of one component': drag('cardBorderRadius'),
  'the radius of all components': drag('defaultRadius'),
};
