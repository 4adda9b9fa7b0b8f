import { siteLists } from '../../api/siteLists';
import type { BlockTemplate } from '../../model/templates';
import { AddButton } from './AddButton';
import { BlockTemplatePage, TemplateBlocks } from './BlockTemplatePage';
import { type ReplaceBlocksOptions, replaceBlocks } from './replaceBlocks';
import type { TemplateKind } from './TemplateKind';
import { ApplyButton, type TemplateUse, UseButton } from './TemplateUse';

/** Pages that others made: looked at, and used in this way. */
const readyMade = (
  use: TemplateUse<BlockTemplate>,
  otherButton?: TemplateKind<BlockTemplate>['button'],
): TemplateKind<BlockTemplate> => ({
  title: 'Templates',
  load: (app) => siteLists(app).pageTemplates(),
  preview: (template) => <TemplateBlocks template={template} />,
  open: (template, { open }) =>
    open(
      <BlockTemplatePage
        template={template}
        actions={
          <>
            {otherButton?.(template)}
            <ApplyButton template={template} use={use} />
          </>
        }
      />,
    ),
});

const forHomePage = (options?: ReplaceBlocksOptions): TemplateUse<BlockTemplate> => ({
  apply: ({ blocks }, app) => replaceBlocks(app.model.design.homePage.content, blocks, app, options),
  outcome: () => 'Your home page has changed. “Publish” brings it to the app.',
});

export const homeTemplates = readyMade({ ...forHomePage(), staysOpen: true });

/** For one of the app's further pages. */
export function pageTemplates(page: Pick<BlockTemplate, 'blocks'>): TemplateKind<BlockTemplate> {
  const use: TemplateUse<BlockTemplate> = {
    apply: ({ blocks }, app) => replaceBlocks(page.blocks, blocks, app),
    outcome: () => 'The page has changed. “Save” brings it to the app.',
  };
  return { ...readyMade(use), button: (template) => <UseButton template={template} use={use} /> };
}

/** How the owner's own become the home page; so do those that they may add to their own. */
export const asHomePage: TemplateUse<BlockTemplate> = forHomePage({ linksToCategories: true });

const addButton = (template: BlockTemplate) => <AddButton template={template} />;

export const templatesToAdd = { ...readyMade(asHomePage, addButton), button: addButton };
