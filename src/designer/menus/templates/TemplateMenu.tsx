import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useAppModel } from '../../../app_context/useApp';
import type { AppModel } from '../../../model/AppModel';
import { fillDefaultSocialLinks } from '../../../model/fillDefaultSocialLinks';
import { isSameRecord } from '../../../model/isSameRecord';
import { socialLinks } from '../../../model/shopSettings';
import type { MenuTemplate } from '../../../model/templates';
import type { AppMenu } from '../appMenus';
import { MenuPreview } from '../preview/MenuPreview';

export interface TemplateMenuProps {
  template: MenuTemplate;
  menu: AppMenu;
  actions?: ReactNode;
}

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
export const TemplateMenu = observer(function TemplateMenu({ template, ...menu }: TemplateMenuProps) {
  const model = useAppModel();
  return <MenuPreview showsCategories {...menu} groups={template.menuGroup} links={linksOf(model)} />;
});
