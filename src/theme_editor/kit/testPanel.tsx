import { observer } from 'mobx-react-lite';
import type { App } from '../../api/App';
import { show } from '../../editor_kit/testScreen';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import type { ThemeSettingValues } from '../../theming/settings';
import type { Brightness } from '../../toolkit/theme/Theme';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import type { ThemePanel } from './ThemePanel';
import { ThemeRows } from './ThemeRows';

/** Renders a panel for a test, in the theme that it edits. Returns the store with the theme's settings. */
export async function openPanel(
  panel: ThemePanel,
  settings: Partial<ThemeSettingValues> = {},
  brightness: Brightness = 'light',
  app?: Partial<App>,
) {
  const store = new ThemeSettingsStore();
  store.setAll(settings);
  const Panel = observer(() => (
    <ThemeScope theme={store.theme(brightness)}>
      <ThemeRows panel={panel} store={store} />
    </ThemeScope>
  ));
  await show(<Panel />, { themeStore: store, ...app });
  return store;
}

/** The text that a row shows in addition to its title, such as its value. */
export function said(title: string): string {
  const tile = [...document.querySelectorAll('.list-tile')].find(
    (it) => it.querySelector('.list-tile-title > span')?.textContent === title,
  )!;
  return (tile.querySelector('strong') ?? tile.querySelector('.list-tile-subtitle'))?.textContent ?? '';
}
