// @vitest-environment happy-dom
import { renderToStaticMarkup } from 'react-dom/server';
import { afterEach, expect, test } from 'vitest';
import type { App } from '../../../api/App';
import { AppContext } from '../../../app_context/useApp';
import { AppModel } from '../../../model/AppModel';
import { product } from '../../../model/product';
import type { Platform } from '../../../model/site';
import { ProductPriceRow } from './ProductPriceRow';

const model = new AppModel();
afterEach(() => {
  model.currentSite.site.type = 'woocommerce';
});

const formattedPrice = '<b>20&nbsp;€</b>';
test.each<[string, Platform, Parameters<typeof product.make>[0], string]>([
  ['an ordinary price', 'woocommerce', { formattedPrice, formattedSalePrice: '15 €' }, '20\u00a0€'],
  ['a lowered price', 'woocommerce', { on_sale: true, formattedPrice, formattedSalePrice: '15 €' }, '15 € 20\u00a0€'],
  ['a sale without a price of its own', 'opencart', { on_sale: true, formattedPrice }, '20\u00a0€'],
  [
    'both prices in one text',
    'woocommerce',
    { formattedPrice: 'From <del>20 €</del><ins>15 €</ins>' },
    'From 15 € 20 €',
  ],
  ['a price that is only struck out', 'woocommerce', { formattedPrice: 'From <del>20 €</del>' }, 'From 20 €'],
  ['the price before, on Odoo', 'odoo', { formattedPrice, formattedRegularPrice: '25 €' }, '20\u00a0€ 25 €'],
  ['a sale on Odoo', 'odoo', { on_sale: true, formattedPrice, formattedSalePrice: '15 €' }, '20\u00a0€'],
])('%s', (_name, platform, values, expected) => {
  model.currentSite.site.type = platform;
  document.body.innerHTML = renderToStaticMarkup(
    <AppContext value={{ model } as App}>
      <ProductPriceRow product={product.make(values)} />
    </AppContext>,
  );
  const prices = [...document.querySelectorAll('strong, s')].map((price) => price.textContent);
  expect(prices.join(' ')).toBe(expected);
});
