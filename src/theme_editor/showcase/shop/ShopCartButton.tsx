/*
 * Shows a cart button with the number of lines in the shared cart, and opens the cart page when
 * pressed.
 */
import { observer } from 'mobx-react-lite';
import { VisuallyHidden } from 'react-aria';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Badge } from '../../../toolkit/controls/Badge';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { IconView } from '../../../toolkit/controls/IconView';
import { useViews } from '../../../toolkit/navigation/useViews';
import { sampleCart } from './SampleCart';
import { ShopCartPage } from './ShopCartPage';

export const ShopCartButton = observer(function ShopCartButton() {
  const { open } = useViews();
  // Reading the length while rendering is what makes the observer render again after a change. At
  // 0 the badge is hidden, but the status text for screen readers remains.
  const count = sampleCart.lines.length;
  return (
    <span style={{ marginInlineEnd: 8 }}>
      <IconButton label="Cart" onPress={() => open(<ShopCartPage />)}>
        <Badge text={count} isShown={count > 0}>
          <IconView icon={editorIcon('shopping_cart')} />
        </Badge>
      </IconButton>
      <VisuallyHidden role="status">{count} in the cart</VisuallyHidden>
    </span>
  );
});
