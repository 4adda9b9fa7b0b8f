import { observer } from 'mobx-react-lite';
import { saveTheme } from '../../api/saveTheme';
import { useApp, useThemeStore } from '../../blocks/preview/AppContext';
import { SaveButtonBar } from '../../editor_kit/SaveButtonBar';
import { Page } from '../../toolkit/navigation/Page';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import { SiteTitle } from '../SiteTitle';
import { useAddSite } from '../sites/useAddSite';
import './AppThemePage.css';

/** How the shop's app looks by day and by night. */
export const AppThemePage = observer(function AppThemePage() {
  const app = useApp();
  const themeStore = useThemeStore();
  const addSite = useAddSite();
  const save = async () => (app.model.currentSite.url ? saveTheme(app) : addSite());
  return (
    <Page title={<SiteTitle />} bottomBar={<SaveButtonBar label="Save" onSave={save} />}>
      <p className="theme-caption">Your app by day and by night</p>
      <div className="theme-samples">
        {(['light', 'dark'] as const).map((brightness) => (
          <ThemeScope key={brightness} theme={themeStore.theme(brightness)}>
            <figure aria-label={`The app with its ${brightness} theme`} className="theme-sample">
              <div className="sample-bar">Shop</div>
              <div className="sample-banner">New in</div>
              <div className="sample-goods">
                {['€ 12', '€ 34', '€ 56', '€ 78'].map((price) => (
                  <div key={price} className="sample-product">
                    <span />
                    {price}
                  </div>
                ))}
              </div>
              <div className="sample-button">Add to cart</div>
            </figure>
          </ThemeScope>
        ))}
      </div>
    </Page>
  );
});
