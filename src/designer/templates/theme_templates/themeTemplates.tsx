import { siteLists } from '../../../api/siteLists';
import type { AppTemplate } from '../../../model/templates';
import type { TemplateKind } from '../TemplateKind';
import { AppBarMenu } from './AppBarMenu';
import { ThemeTemplatePage } from './ThemeTemplatePage';
import { ThemeTemplatePreviewHost } from './ThemeTemplatePreviewHost';
import { templateThemes } from './templateThemes';

/** Designs for the whole app, each with a theme and a home page that go together. */
export const themeTemplates: TemplateKind<AppTemplate> = {
  title: 'Theme Templates',
  load: (app) => siteLists(app).themeTemplates(),
  preview: (template) => <ThemeTemplatePreviewHost template={template} />,
  themes: templateThemes,
  actions: <AppBarMenu />,
  async open(template, { open, close }) {
    // Closes the list as well, so that the owner is back at the theme, which has changed.
    if (await open<boolean>(<ThemeTemplatePage template={template} />)) close();
  },
};
