import { succeeded } from '../model/statusMessage';
import { designTheme } from '../model/theme/designTheme';
import { editedTheme } from '../theme_store/editedTheme';
import type { App } from './App';
import { saveOption } from './saveOption';

/** Sends the theme of the editor to the site as the theme of the shop's app. */
export async function saveTheme(app: App): Promise<boolean> {
  const { model, themeStore } = app;
  const { published } = model;
  const theme = designTheme.copy(model.bootstrap.theme);
  Object.assign(theme, editedTheme(themeStore, theme));
  const isSaved = await saveOption(app, 'lumeno_theme', designTheme.write(theme));
  if (isSaved) {
    // What is saved or shown later begins with the design's theme, so it must be the one that the site has now.
    if (published === model.published) model.bootstrap.theme = theme;
    model.statusSubject.send(succeeded('Theme Updated'));
  }
  return isSaved;
}
