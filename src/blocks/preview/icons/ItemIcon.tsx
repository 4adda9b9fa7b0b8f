import { observer } from 'mobx-react-lite';
import { iconFromName } from '../../../catalogues/icons/iconCatalogue';
import type { MenuItem } from '../../../model/menuItem';
import { IconView } from '../../../toolkit/controls/IconView';

interface ItemIconProps {
  item: MenuItem;
  /** As a design stores it, where it isn't the leading one. */
  name?: string;
  /** The CSS colour of icons that have a style. */
  color: string;
}

export const ItemIcon = observer(function ItemIcon({ item, name = item.leading, color }: ItemIconProps) {
  return <IconView icon={iconFromName(name)} color={item.iconStyle ? color : 'var(--on-surface-variant)'} />;
});
