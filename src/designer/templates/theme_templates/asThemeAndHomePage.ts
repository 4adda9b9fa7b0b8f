import type { BottomNavBarSettings } from '../../../model/navigationSettings';
import { replaceEntries } from '../../../model/replaceEntries';
import type { AppTemplate } from '../../../model/templates';
import { changeWithUndo, combineUndos } from '../../../model/undo';
import { applyTheme } from '../../../theme_store/editedTheme';
import { fittingBlocks } from '../fittingBlocks';
import type { TemplateUse } from '../TemplateUse';
import { templateThemes } from './templateThemes';

const shownOf = ({ items }: BottomNavBarSettings) => items.map(({ label, icon }) => `${icon} ${label}`).join();

const partsOf = (template: AppTemplate, hasBlocks: boolean) =>
  [templateThemes(template) && 'theme', hasBlocks && 'home page'].filter(Boolean).join(' and ');

/** Replaces the app's theme and home page with those of the template. What the template lacks stays as it is. */
export const asThemeAndHomePage: TemplateUse<AppTemplate> = {
  replaced(template, { model }) {
    const hasBlocks = fittingBlocks(template.blocks).length > 0 && model.design.homePage.content.length > 0;
    const parts = partsOf(template, hasBlocks);
    return parts && `your ${parts}`;
  },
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
    const parts = partsOf(template, blocks.length > 0);
    return parts ? `You have a new ${parts}.` : 'Nothing has changed: this template is empty.';
  },
};
