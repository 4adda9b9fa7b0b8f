import { autorun, runInAction } from 'mobx';
import { ApiClient } from '../api/ApiClient';
import type { App } from '../api/App';
import { connectDemoShop } from '../api/connectDemoShop';
import { loadDesign } from '../api/loadDesign';
import { refreshSites, restoreSites } from '../api/sites';
import { lastApp, openDesign } from '../api/whoseApp';
import { problemText } from '../api/withProgress';
import { loadLikelyPreviews, loadPreviews } from '../blocks/preview/previewFamilies';
import { AppModel } from '../model/AppModel';
import { type DraftEntry, DraftStore } from '../model/documents/DraftStore';
import { onChangesDebounced } from '../model/documents/onChangesDebounced';
import { failed } from '../model/statusMessage';
import { readDraftBackup, writeDraftBackup } from '../platform/draftBackup';
import { hostSettings } from '../platform/host';
import { answerWindows } from '../platform/openWindows';
import { readWindowPreference, writePreference, writeWindowPreference } from '../platform/preferences';
import { currentRevision, sharedSites } from '../platform/siteAccess';
import { type SiteRequester, siteRequest } from '../platform/siteRequest';
import { editThemes } from '../theme_store/editThemes';
import { ThemeSettingsStorage } from '../theme_store/ThemeSettingsStorage';
import { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { startPlaceholderStyle } from './startPlaceholderStyle';

/** Remembers how the design is requested, so that the next start can send this request early (see `index.html`). */
const askSite: SiteRequester = (request) => {
  if (request.address.endsWith('design_app_details')) writeWindowPreference('designRequest', JSON.stringify(request));
  return siteRequest(request);
};

/** After a reload during a save, the first request for the design waits until the save has ended (see `index.html`). */
async function tellOfLastSave(model: AppModel) {
  const tell = (text: string) => runInAction(() => (model.designDelay = text));
  const delay = setTimeout(tell, 1000, 'Your last save is still on its way to your site.');
  await currentRevision().catch(() => {});
  clearTimeout(delay);
  tell('');
}

/** Starts the application with the site that was used last, without waiting long for a slow site's design. */
export async function startApp(): Promise<App> {
  // The design is on its way already (see `index.html`), so the code for its likely previews is loaded meanwhile.
  if (readWindowPreference('designRequest')) void loadLikelyPreviews();
  const [services, sites, storage, draftStore] = await Promise.all([
    hostSettings(),
    sharedSites(),
    ThemeSettingsStorage.open(),
    DraftStore.open(),
  ]);
  // Without storage, windows have no drafts to ask each other for, and Firefox refuses them a channel.
  if (draftStore.isPersistent) answerWindows((key, asking) => draftStore.keeps(key, asking));
  const themeStore = new ThemeSettingsStore(storage);
  const app = {
    model: new AppModel(draftStore, editThemes(themeStore)),
    api: new ApiClient(askSite),
    themeStore,
    services,
  };
  const newcomer = await restoreSites(app.model, sites);
  // iPhones empty the storage of pages that weren't opened for a week, so drafts come back from the host's backup.
  if (newcomer === 'device') await draftStore.putAll(await readDraftBackup<DraftEntry>());
  if (newcomer) await connectDemoShop(app, newcomer);
  // Opens the design before it is loaded, so that the first screen already has its theme.
  openDesign(app, lastApp());
  // Loads the previews' code as soon as a block is on the page, before React draws the block.
  autorun(() => void loadPreviews(app.model.design.homePage.content));
  if (app.model.currentSite.url) {
    void tellOfLastSave(app.model);
    const canBeDrawn = loadDesign(app).then(() => loadPreviews(app.model.design.homePage.content));
    // A newcomer's device knows no theme yet, so the first screen waits longer for the design's colours.
    await Promise.race([canBeDrawn, new Promise((goOn) => setTimeout(goOn, newcomer ? 1000 : 100))]);
  }
  protect(app.model);
  const keepPlaceholderStyle = () => void writePreference('firstPicture', startPlaceholderStyle(app.themeStore));
  // Phones may end a page in the background without a `pagehide` event.
  document.addEventListener('visibilitychange', () => document.hidden && keepPlaceholderStyle());
  addEventListener('pagehide', keepPlaceholderStyle);
  return app;
}

function protect(model: AppModel) {
  addEventListener('focus', () => refreshSites(model));
  onChangesDebounced(() => model.design.detectChanges());
  document.addEventListener('visibilitychange', () => {
    if (document.hidden && model.draftStore.isPersistent)
      model.draftStore.all().then(writeDraftBackup).catch(console.error);
  });
  addEventListener('beforeunload', (event) => {
    model.design.detectChanges();
    if (model.design.lostOnClose.length > 0) event.preventDefault();
  });
  addEventListener('vite:preloadError', async () => {
    // If the host answers, a reload helps, also after an update. Offline, it would lose the page.
    const problem = await hostSettings()
      .then(refetchScripts)
      .then(() => '', problemText);
    const isLost = model.design.lostOnClose.length > 0;
    const advice = isLost ? 'Please publish your changes, then try again.' : 'Please load the application anew.';
    const message = failed(`This page didn’t load. ${problem || advice}`);
    model.statusSubject.send({ ...message, offersReload: !problem && !isLost });
  });
}
