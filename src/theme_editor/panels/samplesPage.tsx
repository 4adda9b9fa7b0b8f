import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { createRoot } from 'react-dom/client';
import type { App } from '../../api/App';
import { AppContext } from '../../app_context/useApp';
import { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { buildTheme } from '../../theming/buildTheme';
import { settingDefault } from '../../theming/settingDefault';
import { defaultThemeSettings, type ThemeSettingValues } from '../../theming/settings';
import { settingKey, themeInput } from '../../theming/ThemeInput';
import { PageStack } from '../../toolkit/navigation/PageStack';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import type { ThemePanel } from '../kit/ThemePanel';
import { ThemeRows } from '../kit/ThemeRows';
import { panelDirectory } from './panelDirectory';
import { companionSettings, settingRows, valuesOf } from './testSettings';

type Settings = Partial<ThemeSettingValues>;

const modes = ['light', 'dark'] as const;
const modeOf = ({ themeMode }: Settings) => (themeMode === 'dark' ? 'dark' : 'light');
const defaults = defaultThemeSettings();

/** The rows of a panel whose settings affect components. */
const rowsOf = (panel: ThemePanel) =>
  settingRows(panel).filter(({ setting }) => settingDefault(setting, themeInput(defaults, 'light')));
const panelOf = (name: string) => panelDirectory.find(({ title }) => title === name)?.panel ?? [];

const store = new ThemeSettingsStore();

/** What the browser test calls on this page. */
const samplesPage = {
  /** For each panel, the settings that affect components. */
  panels: Object.fromEntries(
    panelDirectory
      .map(({ title, panel }) => {
        const keys = modes.flatMap((mode) => rowsOf(panel).map(({ setting }) => settingKey(setting, mode)));
        return [title, [...new Set(keys)]] as const;
      })
      .filter(([, keys]) => keys.length > 0),
  ),
  /** The themes in which the test tries each setting, the plainest first. */
  themes: companionSettings.flatMap((settings) =>
    [true, false].flatMap((useMaterial3) =>
      modes.map((themeMode): Settings => ({ ...defaults, ...settings, useMaterial3, themeMode })),
    ),
  ),
  /** For each setting of a panel, the values that change the given theme. */
  changesOf(title: string, theme: Settings) {
    const built = (change: Settings) => JSON.stringify(buildTheme({ ...defaults, ...theme, ...change }, modeOf(theme)));
    const before = built({});
    return rowsOf(panelOf(title)).map((row) => {
      const key = settingKey(row.setting, modeOf(theme));
      return { key, values: valuesOf(row).filter((value) => built({ [key]: value }) !== before) };
    });
  },
  wear: (theme: Settings) => store.setAll(theme),
};

declare global {
  var samples: typeof samplesPage;
}
globalThis.samples = samplesPage;

const named = () => decodeURIComponent(location.hash.slice(1));
const shown = observable.box(named());
addEventListener('hashchange', () => runInAction(() => shown.set(named())));

/** Shows only the samples of one panel, whose name is in the address, as in `/panels.html#Card`. */
const SamplesPage = observer(() => (
  <ThemeScope theme={store.theme(modeOf(store))}>
    <PageStack key={shown.get()}>
      <ThemeRows panel={samplesIn(panelOf(shown.get()))} store={store} />
    </PageStack>
  </ThemeScope>
));

const samplesIn = (panel: ThemePanel): ThemePanel =>
  panel
    .filter(({ control }) => control === 'sample' || control === 'sampleWithRows')
    .map((row) => ('rows' in row ? { ...row, rows: [] } : row));

createRoot(document.getElementById('root')!).render(
  <AppContext value={{ themeStore: store } as App}>
    <SamplesPage />
  </AppContext>,
);
