import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import type { MenuGroup } from '../../../model/menuItem';
import { cssColor } from '../../../toolkit/theme/color';
import { useLook } from '../../../toolkit/theme/useLook';
import { appMenus } from '../appMenus';
import { MenuPreview } from './MenuPreview';
import { useItemOpener } from './useItemOpener';

export interface DrawerMenuPreviewProps {
  /** Shown in place of the groups of the shop's own menu, as for the menus of the vendors' app. */
  groups?: readonly MenuGroup[];
}

export const DrawerMenuPreview = observer(function DrawerMenuPreview({ groups }: DrawerMenuPreviewProps) {
  const { menuGroup, menuTheme } = useAppModel().design.appSettings.content;
  // In a dark theme the app ignores `hintColor`, and these icons have the same colour as all others.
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
