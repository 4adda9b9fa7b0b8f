import type { BottomNavBarSettings } from '../../../model/navigationSettings';
import { replaceEntries } from '../../../model/replaceEntries';
import type { AppTemplate } from '../../../model/templates';
import { changeWithUndo, combineUndos } from '../../../model/undo';
import { applyTheme } from '../../../theme_store/editedTheme';
import type { TemplateUse } from '../TemplateUse';
import { templateThemes } from './templateThemes';

const shownOf = ({ items }: BottomNavBarSettings) => items.map(({ label, icon }) => `${icon} ${label}`).join();

/** Replaces the app's theme and home page with those of the template. What the template lacks stays as it is. */
export const asThemeAndHomePage: TemplateUse<AppTemplate> = {
  apply({ theme }, blocks, app) {
    const { model, themeStore } = app;
    const { content } = model.design.homePage;
    return combineUndos([
      changeWithUndo(() => applyTheme(themeStore, theme)),
      ...(blocks.length > 0 ? [replaceEntries(content, blocks)] : []),
    ]);
  },
  leftOut({ bottomNavigationBar: theirs }, { model }) {
    const own = model.design.appSettings.content.bottomNavigationBar;
    return theirs.items.length > 1 && shownOf(theirs) !== shownOf(own) ? ['tabs'] : [];
  },
  outcome(template, blocks) {
    const steps = [
      templateThemes(template) && '“Save” for the new theme',
      blocks.length > 0 && '“Publish” for the new home page',
    ].filter(Boolean);
    return steps.length > 0 ? `Still to come: ${steps.join(', ')}.` : 'Nothing has changed: this template is empty.';
  },
};
