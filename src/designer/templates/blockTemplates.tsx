import { siteLists } from '../../api/siteLists';
import { replaceEntries } from '../../model/replaceEntries';
import type { BlockTemplate } from '../../model/templates';
import { AddToMyTemplatesButton } from './AddToMyTemplatesButton';
import { BlockTemplatePage, TemplateBlocks } from './BlockTemplatePage';
import { fittingBlocks } from './fittingBlocks';
import type { TemplateKind } from './TemplateKind';
import { ApplyButton, type TemplateUse, UseButton } from './TemplateUse';

/** A list of ready-made pages. `use` tells what happens to the one that the owner applies. */
const readyMade = (
  use: TemplateUse<BlockTemplate>,
  otherButton?: TemplateKind<BlockTemplate>['button'],
): TemplateKind<BlockTemplate> => ({
  title: 'Templates',
  load: (app) => siteLists(app).pageTemplates(),
  preview: (template) => <TemplateBlocks blocks={fittingBlocks(template.blocks)} />,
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

const asHomePage: TemplateUse<BlockTemplate> = {
  apply: (_, blocks, { model }) => replaceEntries(model.design.homePage.content, blocks),
  outcome: () => 'Your home page has changed. “Publish” brings it to the app.',
};

export const homeTemplates = readyMade({ ...asHomePage, staysOpen: true });

const withUseButtons = (use: TemplateUse<BlockTemplate>): TemplateKind<BlockTemplate> => ({
  ...readyMade(use),
  button: (template) => <UseButton template={template} use={use} />,
});

/** Closes the list, too, when an opened template was applied, so that the owner is back on the page. */
const closingAfterApply = (kind: TemplateKind<BlockTemplate>): TemplateKind<BlockTemplate> => ({
  ...kind,
  open: async (template, views) => {
    if (await kind.open(template, views)) views.close();
  },
});

export const firstHomePageTemplates = closingAfterApply(withUseButtons(asHomePage));

/** Templates for a page other than the home page. */
export const pageTemplates = (page: Pick<BlockTemplate, 'blocks'>) =>
  withUseButtons({
    apply: (_, blocks) => replaceEntries(page.blocks, blocks),
    outcome: () => 'The page has changed. “Save” brings it to the app.',
  });

export const emptyPageTemplates = (page: Pick<BlockTemplate, 'blocks'>) => closingAfterApply(pageTemplates(page));

export const ownAsHomePage: TemplateUse<BlockTemplate> = { ...asHomePage, isOwn: true };

const addButton = (template: BlockTemplate) => <AddToMyTemplatesButton template={template} />;

export const templatesToAdd = { ...readyMade(asHomePage, addButton), button: addButton };
