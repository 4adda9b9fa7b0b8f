import type { EditedList } from '../../editor_kit/lists/editEntry';
import type { Design } from '../../model/documents/Design';
import { documentKinds } from '../../model/documents/documentKinds';
import { aboutLinks, placesLinkingTo } from '../../model/documents/placesLinkingTo';
import type { BlockTemplate } from '../../model/templates';
import { MyTemplatePage } from './MyTemplatePage';
import { nameOf } from './TemplateKind';

/** The owner's templates, and how they are shown and edited. */
export function myTemplateList(design: Design): EditedList<BlockTemplate> {
  const { content: entries } = design.document(documentKinds.myTemplates);
  return {
    entries,
    kind: {
      titleOf: nameOf,
      detailOf: ({ description }) => description,
      rows: [
        { control: 'text', field: 'name', label: 'Name', hint: 'Template Name' },
        { control: 'text', field: 'description', label: 'Description', hint: 'Template Description' },
      ],
      open: async (template, { open, close }) => {
        if (await open<boolean>(<MyTemplatePage template={template} />)) close(true);
      },
      asksToDelete: {
        title: 'Remove template from my templates.',
        question: 'Would you like to remove this template from my templates?',
      },
      warning(template) {
        // Links name a template by its position, so all later ones change their position, too.
        const first = entries.indexOf(template);
        const places = placesLinkingTo(design, 'template', (position) => position >= first);
        const told = aboutLinks(places, 'it or to a template after it');
        const outcome = template === entries.at(-1) ? 'they will lead nowhere' : 'each will lead to the next template';
        return told && `${told} Check these links afterwards, since ${outcome}.`;
      },
    },
  };
}
