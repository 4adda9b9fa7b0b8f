import type { AppTemplate } from '../../../model/templates';
import { themesOf } from '../../../theme_store/editedTheme';
import type { Themes } from '../../../toolkit/theme/ThemeScope';

const known = new WeakMap<AppTemplate, Themes | null>();

/** How a ready-made design looks. Null where it says nothing of that, and the shop's own theme would stay. */
export function templateThemes(template: AppTemplate): Themes | null {
  const themes = known.get(template) ?? themesOf(template.theme);
  known.set(template, themes);
  return themes;
}
