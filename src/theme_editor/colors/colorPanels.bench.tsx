import { observer } from 'mobx-react-lite';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import type { App } from '../../api/App';
import { AppContext } from '../../app_context/useApp';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { CUSTOM_SCHEME } from '../../theming/schemes';
import { PageStack } from '../../toolkit/navigation/PageStack';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import type { ThemePanel } from '../kit/ThemePanel';
import { ThemeRows } from '../kit/ThemeRows';
import { effectiveColorsPanel } from './effectiveColorsPanel';
import { seededSchemePanel } from './seededSchemePanel';

const store = new ThemeSettingsStore();
store.setAll({ schemeIndex: CUSTOM_SCHEME, useKeyColors: true });
const app = { themeStore: store } as App;

const Panel = observer(({ panel }: { panel: ThemePanel }) => (
  <ThemeScope theme={store.theme('light')}>
    <PageStack>
      <AppContext value={app}>
        <ThemeRows panel={panel} store={store} />
      </AppContext>
    </PageStack>
  </ThemeScope>
));

let step = 0;
const picking = (panel: ThemePanel) => ({
  stage(element: HTMLElement) {
    element.style.height = '100vh';
    flushSync(() => createRoot(element).render(<Panel panel={panel} />));
  },
  round: () => flushSync(() => store.set('primaryLight', 0xff2040a0 + (++step % 64))),
  budget: 'one frame, 16 ms',
});

/** Measures one step in the colour wheel while a key colour is picked. */
export default {
  'effective colours': picking(effectiveColorsPanel),
  'the seeded scheme and its palettes': picking(seededSchemePanel),
};
