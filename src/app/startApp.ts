import { autorun } from 'mobx';
import { ApiClient } from '../api/ApiClient';
import type { App } from '../api/App';
import { connectDemoShop } from '../api/connectDemoShop';
import { loadDesign } from '../api/loadDesign';
import { openDesign } from '../api/openDesign';
import { refreshSites, restoreSites } from '../api/sites';
import { problemText } from '../api/withProgress';
import { loadLikelyPreviews, loadPreviews } from '../blocks/preview/previewFamilies';
import { AppModel } from '../model/AppModel';
import { type DraftEntry, DraftStore } from '../model/documents/DraftStore';
import { onChangesDebounced } from '../model/documents/onChangesDebounced';
import { failed } from '../model/statusMessage';
import { readDraftBackup, writeDraftBackup } from '../platform/draftBackup';
import { hostSettings } from '../platform/host';
import { readPreference, writePreference } from '../platform/preferences';
import { sharedSites } from '../platform/siteAccess';
import { type SiteRequester, siteRequest } from '../platform/siteRequest';
import { ThemeSettingsStorage } from '../theme_store/ThemeSettingsStorage';
import { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { firstPicture } from './firstPicture';

/** The next start sends it ahead (see `index.html`). */
const askSite: SiteRequester = (request) => {
  const isAskedFirst = request.address.endsWith('design_app_details') && request.body === '';
  if (isAskedFirst) writePreference('designRequest', JSON.stringify(request));
  return siteRequest(request);
};

/** The application with the site that was used last, and with its design unless that takes longer. */
export async function startApp(): Promise<App> {
  // Its design is on its way already, and would wait for them.
  if (readPreference('designRequest')) void loadLikelyPreviews();
  const [services, sites, storage, draftStore] = await Promise.all([
    hostSettings(),
    sharedSites(),
    ThemeSettingsStorage.open(),
    DraftStore.open(),
  ]);
  const app = {
    model: new AppModel(draftStore),
    api: new ApiClient(askSite),
    themeStore: new ThemeSettingsStore(storage),
    services,
  };
  const newcomer = await restoreSites(app.model, sites);
  // An iPhone empties the storage of a page that wasn't opened for a week.
  if (newcomer === 'device') await draftStore.putAll(await readDraftBackup<DraftEntry>());
  if (newcomer) await connectDemoShop(app, newcomer);
  // The first picture is in its theme.
  openDesign(app);
  // Asked for before the first of them is drawn.
  autorun(() => void loadPreviews(app.model.design.homePage.content));
  if (app.model.currentSite.url) {
    const canBeDrawn = loadDesign(app).then(() => loadPreviews(app.model.design.homePage.content));
    // Who has no colours of an earlier start waits for those that the design brings.
    await Promise.race([canBeDrawn, new Promise((goOn) => setTimeout(goOn, newcomer ? 1000 : 100))]);
  }
  protect(app.model);
  const keepLook = () => void writePreference('firstPicture', firstPicture(app.themeStore));
  // A phone may end the page in the background.
  document.addEventListener('visibilitychange', () => document.hidden && keepLook());
  addEventListener('pagehide', keepLook);
  return app;
}

function protect(model: AppModel) {
  addEventListener('focus', () => refreshSites(model));
  onChangesDebounced(() => model.design.detectChanges());
  document.addEventListener('visibilitychange', () => {
    if (document.hidden && model.draftStore.isPersistent)
      model.draftStore.all().then(writeDraftBackup).catch(console.error);
  });
  // Another window may have taken them over, and discarded them.
  addEventListener('pagehide', () => model.design.storeDrafts());
  addEventListener('beforeunload', (event) => {
    model.design.detectChanges();
    if (model.design.lostOnClose.length > 0) event.preventDefault();
  });
  addEventListener('vite:preloadError', async () => {
    // Files of an older build are gone after an update. Where only the connection is, loading anew would lose the rest.
    const problem = await hostSettings().then(
      () =>
        `Please ${model.design.lostOnClose.length > 0 ? 'publish your changes and ' : ''}load the application anew.`,
      problemText,
    );
    model.statusSubject.send(failed(`This page didn’t load. ${problem}`));
  });
}
