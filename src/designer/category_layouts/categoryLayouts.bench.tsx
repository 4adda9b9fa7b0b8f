import { createRoot, type Root } from 'react-dom/client';
import type { App } from '../../api/App';
import { AppContext } from '../../app_context/useApp';
import { AppModel } from '../../model/AppModel';
import { pageLayouts } from '../../model/shopSettings';
import { category } from '../../model/storeData';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { PageStack } from '../../toolkit/navigation/PageStack';
import { baselineTheme } from '../../toolkit/theme/baselineTheme';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import { CategoryLayoutChooser } from './CategoryLayoutChooser';

/** 500 categories: 20 departments with 4 shelves each, and 5 boxes on each shelf. */
const shop = [
  ...Array.from({ length: 20 }, (_, index) => ({ id: index + 1, parent: 0 })),
  ...Array.from({ length: 80 }, (_, index) => ({ id: index + 101, parent: (index % 20) + 1 })),
  ...Array.from({ length: 400 }, (_, index) => ({ id: index + 1001, parent: (index % 80) + 101 })),
].map(({ id, parent }) => category.make({ id, parent, name: `Lamps &amp; Light ${id}`, description: 'They shine' }));

const model = new AppModel();
Object.assign(model.shopData, { categories: shop });
const app = { model, themeStore: new ThemeSettingsStore() } as App;
const layouts = pageLayouts.make();
const theme = baselineTheme('light', true);

const isFilled = (phone: HTMLIFrameElement) => phone.contentDocument?.querySelector('.page') != null;

let place: HTMLElement;
let root: Root | undefined;

export default {
  'thirteen phones with 500 categories open, until all in view are filled': {
    stage(element: HTMLElement) {
      place = element;
      element.style.cssText = 'width: 1200px; height: 800px';
    },
    async round() {
      root?.unmount();
      root = createRoot(place);
      root.render(
        <AppContext value={app}>
          <ThemeScope theme={theme}>
            <PageStack>
              <CategoryLayoutChooser layouts={layouts} />
            </PageStack>
          </ThemeScope>
        </AppContext>,
      );
      const phones = place.getElementsByTagName('iframe');
      while (phones.length === 0 || ![...phones].every(isFilled)) await new Promise(requestAnimationFrame);
    },
  },
};
