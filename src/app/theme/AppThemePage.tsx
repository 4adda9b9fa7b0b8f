import { saveTheme } from '../../api/saveTheme';
import { useApp } from '../../blocks/preview/AppContext';
import { SaveButtonBar } from '../../editor_kit/SaveButtonBar';
import { Page } from '../../toolkit/navigation/Page';
import { SiteTitle } from '../SiteTitle';
import { useAddSite } from '../sites/useAddSite';
import './AppThemePage.css';
import { ThemeSample } from './ThemeSample';

/** How the shop's app looks, and the way out for it. */
export function AppThemePage() {
  const app = useApp();
  const addSite = useAddSite();
  const save = async () => (app.model.currentSite.url ? saveTheme(app) : addSite());
  return (
    <Page title={<SiteTitle />} bottomBar={<SaveButtonBar label="Save" onSave={save} />}>
      <div className="app-theme-page">
        <p>Your app by day and by night</p>
        <ThemeSample brightness="light" />
        <ThemeSample brightness="dark" />
      </div>
    </Page>
  );
}
