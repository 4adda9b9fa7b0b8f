import { observer } from 'mobx-react-lite';
import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import type { MenuItem } from '../../model/menuItem';
import { IconView } from '../../toolkit/controls/IconView';
import { Surface } from '../../toolkit/controls/Surface';
import { lengthOf } from '../../toolkit/layouts/sizes';
import { cssColor } from '../../toolkit/theme/color';

/** The colours of an icon and of the card behind it, for the icon styles that follow the theme. */
const themed = new Map([
  ['primary', ['var(--primary)', 'transparent']],
  ['secondary', ['var(--secondary)', 'transparent']],
  ['error', ['var(--error)', 'transparent']],
  ['onPrimary', ['var(--on-primary)', 'var(--primary)']],
  ['onSecondary', ['var(--on-secondary)', 'var(--secondary)']],
  ['onSurface', ['var(--on-surface)', 'var(--surface)']],
  ['onBackground', ['var(--on-background)', 'var(--background)']],
]);

/** The leading icon of a menu item. If the item has an icon style, the icon stands on a card. */
export const SchemeColoredIcon = observer(function SchemeColoredIcon({ item }: { item: MenuItem }) {
  const icon = iconFromName(item.leading);
  const { iconStyle } = item;
  if (!icon || !iconStyle) return <IconView icon={icon} />;
  const own = [cssColor(iconStyle.color), cssColor(iconStyle.backgroundColor)];
  const [color, background] = themed.get(iconStyle.style ?? '') ?? own;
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
