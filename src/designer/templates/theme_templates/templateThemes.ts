import type { AppTemplate } from '../../../model/templates';
import { themesOf } from '../../../theme_store/editedTheme';
import type { Themes } from '../../../toolkit/theme/ThemeScope';

const known = new WeakMap<AppTemplate, Themes | null>();

/** The themes of a ready-made design, or null if it leaves the shop's own theme as it is. */
export function templateThemes(template: AppTemplate): Themes | null {
  const themes = known.get(template) ?? themesOf(template.theme);
  known.set(template, themes);
  return themes;
}
