import { observer } from 'mobx-react-lite';
import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import type { MenuItem } from '../../model/menuItem';
import { IconView } from '../../toolkit/controls/IconView';
import { Surface } from '../../toolkit/controls/Surface';
import { lengthOf } from '../../toolkit/layouts/sizes';
import { cssColor } from '../../toolkit/theme/color';
import type { SchemeColorRole } from '../../toolkit/theme/colorRoles';
import { propertyName } from '../../toolkit/theme/customProperties';
import { rolesOfIcon } from './iconColors';

const inTheme = (role?: SchemeColorRole) => (role ? `var(${propertyName(role)})` : 'transparent');

/** The leading icon of a menu item. If the item has an icon style, the icon stands on a card. */
export const SchemeColoredIcon = observer(function SchemeColoredIcon({ item }: { item: MenuItem }) {
  const icon = iconFromName(item.leading);
  const { iconStyle } = item;
  if (!icon || !iconStyle) return <IconView icon={icon} />;
  const roles = rolesOfIcon(iconStyle);
  const [color, background] = roles
    ? [inTheme(roles[0]), inTheme(roles[1])]
    : [cssColor(iconStyle.color), cssColor(iconStyle.backgroundColor)];
  return (
    <Surface
      color={background}
      elevation={lengthOf(iconStyle.elevation)}
      radius={lengthOf(iconStyle.borderRadius)}
      style={{ display: 'inline-grid', padding: 6 }}
    >
      <IconView icon={icon} color={color} />
    </Surface>
  );
});
