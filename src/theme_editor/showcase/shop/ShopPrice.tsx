import { textStyle } from '../../../toolkit/theme/textStyle';

/** Writes a price with as few decimals as possible, but at least one: $12.99, $15.8, $20.0. */
export const ShopPrice = ({ price }: { price: number }) => (
  <p style={{ ...textStyle('titleMedium'), color: 'var(--tertiary)', fontWeight: 700 }}>
    ${Number.isInteger(price) ? price.toFixed(1) : price}
  </p>
);
