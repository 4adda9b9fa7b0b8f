import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import type { MenuGroup } from '../../../model/menuItem';
import { cssColor } from '../../../toolkit/theme/color';
import { useLook } from '../../../toolkit/theme/useLook';
import { appMenus } from '../appMenus';
import { MenuPreview } from './MenuPreview';
import { useItemOpener } from './useItemOpener';

export interface DrawerMenuPreviewProps {
  /** In place of the shop's own, as in the app that its vendors have. */
  groups?: readonly MenuGroup[];
}

/** The menu at the side of the shop's app. */
export const DrawerMenuPreview = observer(function DrawerMenuPreview({ groups }: DrawerMenuPreviewProps) {
  const { menuGroup, menuTheme } = useAppModel().design.appSettings.content;
  // By night the app colours these icons as all others.
  const endColor = useLook().brightness === 'light' ? cssColor(menuTheme.light.hintColor) : undefined;
  const openItem = useItemOpener(<DrawerMenuPreview groups={groups} />);
  return (
    <MenuPreview
      showsCategories
      menu={appMenus.sideMenu}
      groups={groups ?? menuGroup}
      endColor={endColor}
      onPressItem={openItem}
    />
  );
});
