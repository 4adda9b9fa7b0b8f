import { siteLists } from '../../../api/siteLists';
import { useAppModel } from '../../../app_context/useApp';
import type { Color } from '../../../model/color';
import { linksOfGroups } from '../../../model/designLinks';
import { type MenuGroup, menuGroup } from '../../../model/menuItem';
import type { MenuTemplate } from '../../../model/templates';
import { useViews } from '../../../toolkit/navigation/useViews';
import { TemplateButton } from '../../templates/TemplateButton';
import type { TemplateKind } from '../../templates/TemplateKind';
import { useConfirmDesign } from '../../templates/useConfirmDesign';
import { type AppMenu, appMenus } from '../appMenus';
import { groupsFor, hasSampleLinks, TemplateMenu } from './TemplateMenu';
import { TemplatePage } from './TemplatePage';
import { TriedTemplate } from './TriedTemplate';

export interface OwnMenu {
  groups: MenuGroup[];
  /** The new primary colour for the theme of the menu; null keeps the theme as it is. */
  primaryColor: Color | null;
  /** Tells the owner which links of the menu still lead nowhere; empty if all lead somewhere. */
  note: string;
}

/**
 * Open the list with `await open<OwnMenu>(<TemplatesPage kind={readyMadeMenus(menu)} />)`. The result is the chosen
 * menu, adapted to this shop.
 */
export function readyMadeMenus(menu?: AppMenu): TemplateKind<MenuTemplate> {
  const tries = new WeakMap<MenuTemplate, TriedTemplate>();
  const tryOut = (template: MenuTemplate) => {
    const tried = tries.get(template) ?? new TriedTemplate(template);
    tries.set(template, tried);
    return tried;
  };
  const addButton = (template: MenuTemplate) => <AddButton tried={tryOut(template)} menu={menu} />;
  return {
    title: 'Templates',
    load: (app) => siteLists(app)[(menu ?? appMenus.sideMenu).templates](),
    preview: (template) => <TemplateMenu template={template} menu={menu} />,
    button: addButton,
    open: async (template, { open, close }) => {
      const added = await open(<TemplatePage tried={tryOut(template)} menu={menu} actions={addButton(template)} />);
      if (added) close(added);
    },
  };
}

function AddButton({ tried, menu }: { tried: TriedTemplate; menu?: AppMenu }) {
  const model = useAppModel();
  const { close } = useViews();
  const isWanted = useConfirmDesign();
  const { template } = tried;
  const add = async () => {
    const groups = groupsFor(menu, template).map(menuGroup.copy);
    const question = {
      title: 'Add templates.',
      children: `Would you like to add this template? Note. Adding this will delete existing ${menu?.name ?? 'menu'}${
        menu && hasSampleLinks(model) ? '. Its social links don’t come along.' : ''
      }`,
    };
    const wanted = await isWanted(question, linksOfGroups(groups), template);
    if (wanted) close({ ...wanted, groups, primaryColor: tried.primaryColor } satisfies OwnMenu);
  };
  return <TemplateButton word="ADD" template={template} onPress={add} />;
}
