import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useAppModel } from '../../../app_context/useApp';
import type { AppModel } from '../../../model/AppModel';
import { fillDefaultSocialLinks } from '../../../model/fillDefaultSocialLinks';
import { isSameRecord } from '../../../model/isSameRecord';
import { socialLinks } from '../../../model/shopSettings';
import type { MenuTemplate } from '../../../model/templates';
import { CollapsingAppBar } from '../../../toolkit/navigation/CollapsingAppBar';
import type { AppMenu } from '../appMenus';
import { GroupsPreview } from '../preview/GroupsPreview';
import { MenuPreview } from '../preview/MenuPreview';

export interface TemplateMenuProps {
  template: MenuTemplate;
  /** Set if the groups make up a whole menu, with a picture and social links around them. */
  menu?: AppMenu;
  actions?: ReactNode;
}

/** Leaves out groups of categories where they would show nothing but their title: only a whole menu has categories. */
export const groupsFor = (menu: AppMenu | undefined, { menuGroup }: MenuTemplate) =>
  menu ? menuGroup : menuGroup.filter(({ menuItems }) => menuItems.length > 0);

/** The shop's own social links, or sample links if it has none. */
function linksOf({ design, currentSite }: AppModel) {
  const { socialLink, whatsapp, email } = design.appSettings.content;
  const links = socialLinks.copy(socialLink);
  fillDefaultSocialLinks({ socialLink: links, whatsapp, email }, currentSite.url);
  return links;
}

export const hasSampleLinks = (model: AppModel) =>
  !isSameRecord(socialLinks, linksOf(model), model.design.appSettings.content.socialLink);

/** A ready-made menu as it would look in this shop's app. */
export const TemplateMenu = observer(function TemplateMenu({ template, menu, actions }: TemplateMenuProps) {
  const model = useAppModel();
  const groups = groupsFor(menu, template);
  if (menu) return <MenuPreview groups={groups} showsCategories menu={menu} actions={actions} links={linksOf(model)} />;
  return (
    <div className="app-screen">
      <CollapsingAppBar isPinned leading={null} actions={actions} />
      <GroupsPreview groups={groups} />
    </div>
  );
});
