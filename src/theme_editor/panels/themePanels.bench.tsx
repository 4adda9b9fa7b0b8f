import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import type { App } from '../../api/App';
import { AppContext } from '../../app_context/useApp';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { PageStack } from '../../toolkit/navigation/PageStack';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import { PanelGridView } from '../frame/PanelGridView';
import { panelDirectory } from './panelDirectory';

const store = new ThemeSettingsStore();
const app = { themeStore: store } as App;
const Theme = observer(({ children }: { children: ReactNode }) => (
  <ThemeScope theme={store.theme('light')}>{children}</ThemeScope>
));

const allPanels = new Set(panelDirectory.keys());

const stage = async (element: HTMLElement) => {
  element.style.height = '100vh';
  createRoot(element).render(
    <Theme>
      <PageStack>
        <AppContext value={app}>
          <PanelGridView store={store} openPanels={allPanels} onChange={() => {}} />
        </AppContext>
      </PageStack>
    </Theme>,
  );
  const nextFrame = () => new Promise(requestAnimationFrame);
  const find = (selector: string) => element.querySelector<HTMLIFrameElement>(selector);
  while (!find('[aria-label="Theme simulator"]')) await nextFrame();
  find('[aria-label="Theme simulator"]')!.scrollIntoView();
  while (!find('iframe')?.contentDocument?.querySelector('.page')) await nextFrame();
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
