import { siteLists } from '../../api/siteLists';
import { replaceEntries } from '../../model/replaceEntries';
import type { BlockTemplate } from '../../model/templates';
import { AddToMyTemplatesButton } from './AddToMyTemplatesButton';
import { BlockTemplatePage, TemplateBlocks } from './BlockTemplatePage';
import { fittingBlocks } from './fittingBlocks';
import type { TemplateKind } from './TemplateKind';
import { ApplyButton, type TemplateUse, UseButton } from './TemplateUse';

/**
 * A list of ready-made pages. `use` tells what happens to the one that the owner applies. The list then closes with
 * `true`, so that the owner is back on the page.
 */
const readyMade = (
  use: TemplateUse<BlockTemplate>,
  otherButton?: TemplateKind<BlockTemplate>['button'],
): TemplateKind<BlockTemplate> => ({
  title: 'Templates',
  load: (app) => siteLists(app).pageTemplates(),
  preview: (template) => <TemplateBlocks blocks={fittingBlocks(template.blocks)} />,
  open: async (template, { open, close }) => {
    const actions = (
      <>
        {otherButton?.(template)}
        <ApplyButton template={template} use={use} />
      </>
    );
    if (await open<boolean>(<BlockTemplatePage template={template} actions={actions} />)) close(true);
  },
});

const asHomePage: TemplateUse<BlockTemplate> = {
  replaced: (_, { model }) => (model.design.homePage.content.length > 0 ? 'your home page' : ''),
  apply: (_, blocks, { model }) => replaceEntries(model.design.homePage.content, blocks),
  outcome: () => 'Your home page has changed.',
};

export const homeTemplates = readyMade(asHomePage);

const withUseButtons = (use: TemplateUse<BlockTemplate>): TemplateKind<BlockTemplate> => ({
  ...readyMade(use),
  button: (template) => <UseButton template={template} use={use} />,
});

export const firstHomePageTemplates = withUseButtons(asHomePage);

/** Templates for a page other than the home page. */
export const pageTemplates = (page: Pick<BlockTemplate, 'blocks'>) =>
  withUseButtons({
    replaced: () => (page.blocks.length > 0 ? 'the blocks of this page' : ''),
    apply: (_, blocks) => replaceEntries(page.blocks, blocks),
    outcome: () => 'The page has changed.',
  });

export const ownAsHomePage: TemplateUse<BlockTemplate> = { ...asHomePage, isOwn: true };

const addButton = (template: BlockTemplate) => <AddToMyTemplatesButton template={template} />;

export const templatesToAdd = { ...readyMade(asHomePage, addButton), button: addButton };
