import { observer } from 'mobx-react-lite';
import { iconFromName } from '../../../catalogues/icons/iconCatalogue';
import type { MenuItem } from '../../../model/menuItem';
import { IconView } from '../../../toolkit/controls/IconView';

interface ItemIconProps {
  item: MenuItem;
  /** The stored name of the icon. Default: the item's leading icon. */
  name?: string;
  /** The CSS colour of the icon if the item has an icon style. Other icons have the theme's colour. */
  color: string;
}

export const ItemIcon = observer(function ItemIcon({ item, name = item.leading, color }: ItemIconProps) {
  return <IconView icon={iconFromName(name)} color={item.iconStyle ? color : 'var(--on-surface-variant)'} />;
});
