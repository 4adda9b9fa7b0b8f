import {
  allChecked,
  anything,
  checked,
  dateText,
  type Field,
  later,
  list,
  noText,
  number,
  optional,
  orBlank,
  orUnder,
  text,
  truth,
  under,
  wholeNumber,
} from './fields';
import { type RecordOf, record } from './record';
import { metaEntry } from './storeData';

const jsonNumber = noText(number(0));

export const productImage = record('ProductImage', {
  id: optional(wholeNumber),
  date_created: optional(dateText),
  date_created_gmt: optional(dateText),
  date_modified: optional(dateText),
  date_modified_gmt: optional(dateText),
  src: text(),
  name: optional(text()),
  alt: optional(text()),
});
export interface ProductImage extends RecordOf<typeof productImage> {}

// A site sends much more of a product than the editor shows. All of it must be sound, and none of it is kept.

const rating: Field<number> = { read: (stored) => number(0).read(text('0').read(stored)), write: String };

const dimensions = record('ProductDimensions', allChecked(text(), 'length', 'width', 'height'));

const variation = record('ProductVariation', {
  ...allChecked(truth(false), 'backorders_allowed', 'is_in_stock', 'is_purchasable'),
  ...allChecked(jsonNumber, 'display_price', 'display_regular_price'),
  ...allChecked(text(), 'sku', 'variation_description', 'formated_price', 'formated_sales_price'),
  variation_id: checked(wholeNumber),
  dimensions: checked(dimensions),
  option: checked(list(record('KeyValueEntry', allChecked(text(), 'key', 'value')))),
});

const attribute = record('ProductAttribute', {
  ...allChecked(wholeNumber, 'id', 'position'),
  ...allChecked(truth(false), 'visible', 'variation'),
  name: checked(text()),
  options: checked(list(text())),
});

const variationAttribute = record('VariationAttribute', {
  ...allChecked(text(), 'name', 'attribute'),
  options: checked(list(text())),
});

const addonOption = record('AddonOption', allChecked(text(), 'label', 'price', 'image', 'price_type', 'key'));

const addonGroup = record('AddonGroup', {
  ...allChecked(text(), 'name', 'title_format', 'description', 'type', 'display', 'restrictions_type', 'price_type'),
  ...allChecked(
    wholeNumber,
    'description_enable',
    'position',
    'required',
    'restrictions',
    'adjust_price',
    'min',
    'max',
  ),
  ...allChecked(wholeNumber, 'wc_booking_person_qty_multiplier', 'wc_booking_block_qty_multiplier'),
  'field-name': checked(text()),
  options: checked(list(addonOption)),
});

const booking = record('ProductBooking', {
  slots: checked(list(wholeNumber)),
  has_persons: checked(truth(false)),
  ...allChecked(wholeNumber, 'duration', 'min_duration', 'max_duration', 'qty', 'min_persons', 'max_persons'),
  ...allChecked(text(), 'duration_unit', 'duration_type'),
});

const vendor = record('ProductVendor', { name: checked(text()), icon: checked(orBlank(text())) });

/** A product of the shop. The prices are texts of the site, ready to be shown. */
export const product = record('Product', {
  id: wholeNumber,
  name: optional(text()),
  description: text(),
  on_sale: truth(false),
  average_rating: rating,
  rating_count: wholeNumber,
  images: list(productImage),
  formattedPrice: under('formated_price', orUnder('formatted_price', text())),
  formattedSalePrice: under('formated_sales_price', orUnder('formatted_sales_price', text())),
  formattedRegularPrice: under('formatted_regular_price', orBlank(text())),

  // A site without a price sends the empty text.
  ...allChecked(orBlank(number(0)), 'price', 'regular_price', 'sale_price'),
  ...allChecked(text(), 'type', 'status', 'catalog_visibility', 'short_description', 'permalink', 'sku'),
  ...allChecked(text(), 'external_url', 'button_text', 'stock_status', 'backorders', 'weight', 'purchase_note'),
  ...allChecked(truth(false), 'featured', 'purchasable', 'virtual', 'downloadable', 'manage_stock'),
  ...allChecked(truth(false), 'backorders_allowed', 'backordered', 'sold_individually', 'reviews_allowed'),
  ...allChecked(list(wholeNumber), 'related_ids', 'upsell_ids', 'cross_sell_ids', 'categories'),
  total_sales: checked(wholeNumber),
  stock_quantity: checked(jsonNumber),
  dimensions: checked(dimensions),
  tags: checked(list(text())),
  attributes: checked(list(attribute)),
  grouped_products: checked(list(anything)),
  meta_data: checked(list(metaEntry)),
  availableVariations: checked(list(variation)),
  variationOptions: checked(list(variationAttribute)),
  vendor: checked(vendor),
  children: checked(list(later((): Field<unknown> => product))),
  addons: checked(list(addonGroup)),
  booking: checked(booking),
});
export interface Product extends RecordOf<typeof product> {}
