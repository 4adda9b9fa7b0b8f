import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { useSaveBar } from '../../editor_kit/documents/SaveBarContext';
import { PanelRows } from '../../editor_kit/PanelRows';
import { NothingFound } from '../../editor_kit/pickers/NothingFound';
import type { AppSettings } from '../../model/appSettings';
import { SearchTextField } from '../../toolkit/controls/SearchTextField';
import { Page } from '../../toolkit/navigation/Page';
import './AppSettingsPage.css';
import { appSettingsPanels } from './appSettingsPanels';
import { findRows, isShown } from './findRows';

/** There are so many settings that the page has a search field. */
export const AppSettingsPage = observer(function AppSettingsPage({ settings }: { settings: AppSettings }) {
  const [search, setSearch] = useState('');
  const panel = useMemo(() => findRows(appSettingsPanels, search), [search]);
  return (
    <Page
      isNarrow
      title="Settings"
      bottomBar={useSaveBar()}
      tabBar={
        <div className="app-settings-search">
          <SearchTextField hint="Search settings" value={search} onChange={setSearch} />
        </div>
      }
    >
      <PanelRows panel={panel} record={settings} />
      {!panel.some((row) => isShown(row, settings)) && <NothingFound search={search} />}
    </Page>
  );
});
