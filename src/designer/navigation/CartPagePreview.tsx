import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import { IconView } from '../../toolkit/controls/IconView';
import { Page } from '../../toolkit/navigation/Page';
import './CartPagePreview.css';

export const CartPagePreview = observer(function CartPagePreview() {
  const icon = iconFromName(useAppModel().design.appSettings.content.cartIcon);
  return (
    <Page title="Cart">
      <div className="cart-page-preview">{icon && <IconView icon={icon} size={124} color="var(--highlight)" />}</div>
    </Page>
  );
});
