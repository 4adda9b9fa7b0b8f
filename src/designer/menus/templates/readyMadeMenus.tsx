import { siteLists } from '../../../api/siteLists';
import type { MenuTemplate } from '../../../model/templates';
import { useViews } from '../../../toolkit/navigation/useViews';
import { ConfirmDialog } from '../../../toolkit/overlays/ConfirmDialog';
import { TemplateButton } from '../../templates/TemplateButton';
import type { TemplateKind } from '../../templates/TemplateKind';
import type { AppMenu } from '../appMenus';
import { TemplateMenu } from './TemplateMenu';
import { TemplatePage } from './TemplatePage';
import { TriedTemplate } from './TriedTemplate';

/** `await open<TriedTemplate>(<TemplatesPage kind={readyMadeMenus(menu)} />)` is the one that the owner wants. */
export function readyMadeMenus(menu: AppMenu): TemplateKind<MenuTemplate> {
  const tries = new WeakMap<MenuTemplate, TriedTemplate>();
  const tryOut = (template: MenuTemplate) => {
    const tried = tries.get(template) ?? new TriedTemplate(template);
    tries.set(template, tried);
    return tried;
  };
  const addButton = (template: MenuTemplate) => <AddButton tried={tryOut(template)} menu={menu} />;
  return {
    title: 'Templates',
    load: (app) => siteLists(app)[menu.templates](),
    preview: (template) => <TemplateMenu template={template} menu={menu} />,
    button: addButton,
    open: async (template, { open, close }) => {
      const added = await open(<TemplatePage tried={tryOut(template)} menu={menu} actions={addButton(template)} />);
      if (added) close(added);
    },
  };
}

function AddButton({ tried, menu }: { tried: TriedTemplate; menu: AppMenu }) {
  const { open, close } = useViews();
  const add = async () => {
    const question = (
      <ConfirmDialog title="Add templates.">
        Would you like to add this template? Note. Adding this will delete existing {menu.name}
      </ConfirmDialog>
    );
    if (await open<boolean>(question)) close(tried);
  };
  return <TemplateButton word="ADD" template={tried.template} onPress={add} />;
}
