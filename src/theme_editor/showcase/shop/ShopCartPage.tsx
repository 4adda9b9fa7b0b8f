/*
 * Shows the lines of the shared cart with their total, or a note when there are none. The page
 * observes the cart, so removing a line in a row updates the list, the count and the total
 * together.
 */
import { observer } from 'mobx-react-lite';
import type { PressEvent } from 'react-aria';
import { flushSync } from 'react-dom';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { IconView } from '../../../toolkit/controls/IconView';
import { itemKeys } from '../../../toolkit/lists/itemKeys';
import { Page } from '../../../toolkit/navigation/Page';
import { rememberFocus } from '../../../toolkit/navigation/rememberFocus';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { type SampleCartLine, sampleCart } from './SampleCart';
import { ShopBar, ShopMainButton } from './ShopBar';
import './ShopCartPage.css';
import { ShopProductImage } from './ShopPicture';
import { ShopPrice } from './ShopPrice';

export const ShopCartPage = observer(function ShopCartPage() {
  const { lines, total } = sampleCart;
  // The keys run parallel to the lines, so both must be read in the same render. A product added
  // twice makes two lines, so its own identity wouldn't do as a key.
  const keys = itemKeys(lines);
  const summary = (
    <ShopBar>
      <div>
        <p>Total</p>
        <p style={textStyle('titleLarge')}>${total.toFixed(2)}</p>
      </div>
      <ShopMainButton label="Check Out" width={220} />
    </ShopBar>
  );
  return (
    <Page title="Cart" subtitle={`${lines.length} items`} bottomBar={summary}>
      {lines.length > 0 ? (
        <ul className="shop-cart">
          {lines.map((line, index) => (
            <CartRow key={keys[index]} line={line} />
          ))}
        </ul>
      ) : (
        <p className="shop-cart-empty" style={textStyle('bodyLarge')}>
          <IconView icon={editorIcon('shopping_cart')} size={64} />
          Your cart is empty
        </p>
      )}
    </Page>
  );
});

/**
 * The row needs no observer, as the cart stores its lines as plain objects that aren't tracked.
 */
function CartRow({ line }: { line: SampleCartLine }) {
  const { product } = line;
  /** Removes the product from the cart and moves the focus to the next one. */
  const remove = ({ target }: PressEvent) => {
    // This must come before the removal, while the pressed button is still in the document.
    const focusNeighbour = rememberFocus(target);
    // The row has to be gone from the document before the focus moves, so the render can't be left
    // for later.
    flushSync(() => sampleCart.remove(line));
    focusNeighbour();
  };
  return (
    <li>
      <ShopProductImage product={product} />
      <div>
        <h2 style={textStyle('titleMedium')}>{product.name}</h2>
        <ShopPrice price={product.price} />
      </div>
      <IconButton label={`Remove ${product.name}`} icon={editorIcon('close')} onPress={remove} />
    </li>
  );
}
