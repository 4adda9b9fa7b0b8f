import { runInAction } from 'mobx';
import { useAppModel } from '../../../app_context/useApp';
import type { MenuGroup } from '../../../model/menuItem';
import { replaceEntries } from '../../../model/replaceEntries';
import { changeWithUndo, combineUndos } from '../../../model/undo';
import { Button } from '../../../toolkit/controls/Button';
import { useViews } from '../../../toolkit/navigation/useViews';
import { useToasts } from '../../../toolkit/overlays/useToasts';
import { TemplatesPage } from '../../templates/TemplatesPage';
import { type AppMenu, appMenus } from '../appMenus';
import { type OwnMenu, readyMadeMenus } from './readyMadeMenus';

export interface AddFromTemplatesProps {
  groups: MenuGroup[];
  /** Set if `groups` make up one of the app's own menus. Its theme then takes over the template's colour, too. */
  menu?: AppMenu;
}

/** A button that replaces the groups of a menu with a ready-made menu. */
export function AddFromTemplates({ groups, menu }: AddFromTemplatesProps) {
  const { open } = useViews();
  const { design } = useAppModel();
  const toasts = useToasts();
  const choose = async () => {
    const chosen = await open<OwnMenu>(<TemplatesPage kind={readyMadeMenus(menu ?? appMenus.sideMenu)} />);
    if (!chosen) return;
    const { primaryColor, note } = chosen;
    const theme = menu && primaryColor !== null && design.appSettings.content[menu.theme].light;
    const undos = runInAction(() => [
      replaceEntries(groups, chosen.groups),
      ...(theme ? [changeWithUndo(theme, ['primaryColor'], () => Object.assign(theme, { primaryColor }))] : []),
    ]);
    toasts.offerUndo(`The ready-made menu is yours now. ${note}`.trim(), combineUndos(undos));
  };
  return (
    <Button kind="tonal" onPress={choose}>
      Add from templates
    </Button>
  );
}
