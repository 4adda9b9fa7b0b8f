import { observer } from 'mobx-react-lite';
import { createRoot } from 'react-dom/client';
import type { App } from '../../api/App';
import { AppContext } from '../../app_context/useApp';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { PageStack } from '../../toolkit/navigation/PageStack';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import { ThemeEditorHomePage } from '../frame/ThemeEditorHomePage';
import { panelDirectory } from './panelDirectory';

const store = new ThemeSettingsStore();
const app = { themeStore: store } as App;
const editor = (
  <PageStack>
    <AppContext value={app}>
      <ThemeEditorHomePage store={store} />
    </AppContext>
  </PageStack>
);
const Themed = observer(() => (
  <ThemeScope isEditor theme={store.theme('light')} themes={store}>
    {editor}
  </ThemeScope>
));

const panelCalled = (name: string) => panelDirectory.findIndex(({ title }) => title === name);
const nextFrame = () => new Promise(requestAnimationFrame);

/** Opens the panel with the radii on the left and the simulator on the right, and waits until both are drawn. */
async function stage(element: HTMLElement) {
  element.style.height = '100vh';
  store.set('viewIndex', panelCalled('Component themes'));
  store.set('sideViewIndex', panelCalled('Theme simulator'));
  createRoot(element).render(<Themed />);
  while (!element.querySelector('iframe')?.contentDocument?.querySelector('.page')) await nextFrame();
  for (let frames = 0; frames < 60; frames++) await nextFrame();
}

async function stageVisited(element: HTMLElement) {
  await stage(element);
  const { viewIndex, sideViewIndex } = store;
  for (const setting of ['viewIndex', 'sideViewIndex'] as const) {
    for (const index of panelDirectory.keys()) {
      store.set(setting, index);
      await nextFrame();
      await nextFrame();
    }
  }
  store.setAll({ viewIndex, sideViewIndex });
  for (let frames = 0; frames < 60; frames++) await nextFrame();
}

let step = 0;
const dragged = () => store.set('defaultRadius', ++step % 30);

/** Measures a drag of the slider for the radius of all components, beside the simulator. */
export default {
  'a radius is dragged': { stage, dragged, budget: 'one frame, 16 ms, 2 % late' },
  'a radius is dragged after all panels were visited': {
    stage: stageVisited,
    dragged,
    budget: 'one frame, 16 ms, 2 % late',
  },
};
