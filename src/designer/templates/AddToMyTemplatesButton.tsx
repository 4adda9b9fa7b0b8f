import { useAppModel } from '../../app_context/useApp';
import { documentKinds } from '../../model/documents/documentKinds';
import { type BlockTemplate, blockTemplate } from '../../model/templates';
import { useToasts } from '../../toolkit/overlays/useToasts';
import { TemplateButton } from './TemplateButton';
import { nameOf } from './TemplateKind';
import { useOwnBlocks } from './useOwnBlocks';

/** Adds a copy of a template to the owner's own templates. */
export function AddToMyTemplatesButton({ template }: { template: BlockTemplate }) {
  const model = useAppModel();
  const toasts = useToasts();
  const makeOwn = useOwnBlocks();
  const add = async () => {
    const own = await makeOwn(template, {
      title: 'Add to my templates.',
      text: 'Would you like to add this template to my templates?',
    });
    if (!own) return;
    const { name, description } = template;
    model.design
      .document(documentKinds.myTemplates)
      .content.push(blockTemplate.make({ name, description, blocks: own.blocks }));
    toasts.show({ text: `“${nameOf(template)}” is one of your templates now. ${own.note}`.trim() });
  };
  return <TemplateButton word="ADD" template={template} onPress={add} />;
}
