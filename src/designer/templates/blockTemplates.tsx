import { siteLists } from '../../api/siteLists';
import type { BlockTemplate } from '../../model/templates';
import { AddButton } from './AddButton';
import { BlockTemplatePage, TemplateBlocks } from './BlockTemplatePage';
import { replaceEntries } from './replaceEntries';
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

const asHomePage: TemplateUse<BlockTemplate> = {
  apply: (_, blocks, { model }) => replaceEntries(model.design.homePage.content, blocks),
  outcome: () => 'Your home page has changed. “Publish” brings it to the app.',
};

export const homeTemplates = readyMade({ ...asHomePage, staysOpen: true });

/** For one of the app's further pages. */
export function pageTemplates(page: Pick<BlockTemplate, 'blocks'>): TemplateKind<BlockTemplate> {
  const use: TemplateUse<BlockTemplate> = {
    apply: (_, blocks) => replaceEntries(page.blocks, blocks),
    outcome: () => 'The page has changed. “Save” brings it to the app.',
  };
  return { ...readyMade(use), button: (template) => <UseButton template={template} use={use} /> };
}

export const ownAsHomePage: TemplateUse<BlockTemplate> = { ...asHomePage, isOwn: true };

const addButton = (template: BlockTemplate) => <AddButton template={template} />;

export const templatesToAdd = { ...readyMade(asHomePage, addButton), button: addButton };
