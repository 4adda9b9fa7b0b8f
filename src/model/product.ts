import { boolean, list, number, optional, orUnder, text, under, wholeNumber } from './fields';
import { type RecordOf, readOnlyRecord } from './record';

export const productImage = readOnlyRecord('ProductImage', {
  id: optional(wholeNumber),
  date_created: optional(text()),
  date_created_gmt: optional(text()),
  date_modified: optional(text()),
  date_modified_gmt: optional(text()),
  src: text(),
  name: optional(text()),
  alt: optional(text()),
});

/** What previews show of a product. The site sends its prices as formatted texts. */
export const product = readOnlyRecord('Product', {
  id: wholeNumber,
  name: optional(text()),
  description: text(),
  on_sale: boolean(false),
  average_rating: number(0),
  rating_count: wholeNumber,
  images: list(productImage),
  formattedPrice: under('formated_price', orUnder('formatted_price', text())),
  formattedSalePrice: under('formated_sales_price', orUnder('formatted_sales_price', text())),
  formattedRegularPrice: under('formatted_regular_price', text()),
});
export interface Product extends RecordOf<typeof product> {}
