import { runInAction } from 'mobx';
import { useAppModel } from '../../../app_context/useApp';
import type { MenuGroup } from '../../../model/menuItem';
import { Button } from '../../../toolkit/controls/Button';
import { useViews } from '../../../toolkit/navigation/useViews';
import { TemplatesPage } from '../../templates/TemplatesPage';
import { type AppMenu, appMenus } from '../appMenus';
import { readyMadeMenus } from './readyMadeMenus';
import type { TriedTemplate } from './TriedTemplate';

export interface AddFromTemplatesProps {
  groups: MenuGroup[];
  /** Whose groups these are, where they are one of the app's own menus. */
  menu?: AppMenu;
}

/** Fills a menu with a ready-made one. */
export function AddFromTemplates({ groups, menu }: AddFromTemplatesProps) {
  const { open } = useViews();
  const { design } = useAppModel();
  const choose = async () => {
    const chosen = await open<TriedTemplate>(<TemplatesPage kind={readyMadeMenus(menu ?? appMenus.sideMenu)} />);
    if (!chosen) return;
    const { template, primaryColor } = chosen;
    runInAction(() => {
      groups.splice(0, groups.length, ...template.menuGroup);
      if (menu && primaryColor !== null) {
        design.appSettings.content[menu.theme].light.primaryColor = primaryColor;
      }
    });
  };
  return (
    <Button kind="tonal" onPress={choose}>
      Add from templates
    </Button>
  );
}
