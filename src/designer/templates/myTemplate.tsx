import type { ListKind } from '../../editor_kit/lists/ListKind';
import type { BlockTemplate } from '../../model/templates';
import { MyTemplatePage } from './MyTemplatePage';
import { nameOf } from './TemplateKind';

export const myTemplate: ListKind<BlockTemplate> = {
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
};
