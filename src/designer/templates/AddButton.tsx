import { useApp } from '../../app_context/useApp';
import { documentKinds } from '../../model/documents/documentKinds';
import { type BlockTemplate, blockTemplate } from '../../model/templates';
import { useViews } from '../../toolkit/navigation/useViews';
import { ConfirmDialog } from '../../toolkit/overlays/ConfirmDialog';
import { useMessages } from '../../toolkit/overlays/useMessages';
import { aboutPictures, ownCopies } from './ownCopies';
import { TemplateButton } from './TemplateButton';
import { nameOf } from './TemplateKind';

/** Puts a copy of a template among the owner's own. */
export function AddButton({ template }: { template: BlockTemplate }) {
  const app = useApp();
  const { open } = useViews();
  const messages = useMessages();
  const add = async () => {
    const question = (
      <ConfirmDialog title="Add to my templates.">Would you like to add this template to my templates?</ConfirmDialog>
    );
    if (!(await open<boolean>(question, 'over'))) return;
    const { name, description, blocks } = template;
    const own = blockTemplate.make({ name, description, blocks: ownCopies(blocks, app) });
    app.model.design.document(documentKinds.myTemplates).content.push(own);
    messages.show({ text: `“${nameOf(template)}” is one of your templates now.${aboutPictures(blocks, app)}` });
  };
  return <TemplateButton word="ADD" template={template} onPress={add} />;
}
