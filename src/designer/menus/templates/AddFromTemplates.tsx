import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { PageTile } from '../../../editor_kit/PageTile';
import type { MenuGroup } from '../../../model/menuItem';
import { replaceEntries } from '../../../model/replaceEntries';
import { changeWithUndo, combineUndos } from '../../../model/undo';
import { Button } from '../../../toolkit/controls/Button';
import { useViews } from '../../../toolkit/navigation/useViews';
import { useToasts } from '../../../toolkit/overlays/useToasts';
import { TemplatesPage } from '../../templates/TemplatesPage';
import type { AppMenu } from '../appMenus';
import { useUndoHere } from '../useUndoHere';
import { type OwnMenu, readyMadeMenus } from './readyMadeMenus';

export interface AddFromTemplatesProps {
  groups: MenuGroup[];
  menu?: AppMenu;
  /** By default, the theme of the menu takes over the template's colour. */
  hasNoTheme?: boolean;
}

/** Replaces the groups of a menu with a ready-made menu: a row below the groups, or a button while there are none. */
export const AddFromTemplates = observer(function AddFromTemplates(props: AddFromTemplatesProps) {
  const { groups, menu, hasNoTheme } = props;
  const { open } = useViews();
  const { design } = useAppModel();
  const toasts = useToasts();
  const undoHere = useUndoHere();
  const choose = async () => {
    const chosen = await open<OwnMenu>(<TemplatesPage kind={readyMadeMenus(menu)} />);
    if (!chosen) return;
    const { primaryColor, note } = chosen;
    const theme = menu && !hasNoTheme && primaryColor !== null && design.appSettings.content[menu.theme].light;
    const undos = runInAction(() => [
      replaceEntries(groups, chosen.groups),
      ...(theme ? [changeWithUndo(() => Object.assign(theme, { primaryColor }))] : []),
    ]);
    toasts.offerUndo(`The ready-made menu is yours now. ${note}`.trim(), undoHere(combineUndos(undos)));
  };
  const label = 'Add from templates';
  return groups.length > 0 ? (
    <PageTile label={label} icon={editorIcon('dashboard_outlined')} onPress={choose} />
  ) : (
    <Button kind="tonal" onPress={choose}>
      {label}
    </Button>
  );
});
