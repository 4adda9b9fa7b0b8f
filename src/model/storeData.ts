import { currentSite } from './currentSite';
import {
  anything,
  boolean,
  type Field,
  inside,
  list,
  number,
  optional,
  orBlank,
  required,
  text,
  under,
  wholeNumber,
} from './fields';
import { type RecordOf, readOnlyRecord } from './record';

// These records hold the shop's data under the site's own keys. The data is only shown and never saved.

export const address = readOnlyRecord('Address', {
  first_name: text(),
  last_name: text(),
  company: text(),
  address_1: text(),
  address_2: text(),
  city: text(),
  postcode: text(),
  country: text(),
  state: text(),
  email: text(),
  phone: text(),
});

export const metaEntry = readOnlyRecord('MetaEntry', {
  id: optional(wholeNumber),
  key: optional(text()),
  value: anything,
});

/** A user of the shop's site. Id 0 means that nobody is logged in. */
export const customer = readOnlyRecord('Customer', {
  id: wholeNumber,
  email: optional(text()),
  first_name: optional(text()),
  last_name: optional(text()),
  role: optional(text()),
  username: optional(text()),
  billing: optional(address),
  shipping: optional(address),
  is_paying_customer: optional(boolean(false)),
  orders_count: optional(wholeNumber),
  total_spent: optional(text()),
  avatar_url: optional(text()),
  meta_data: optional(list(metaEntry)),
});
export interface Customer extends RecordOf<typeof customer> {}

/** An information page of the shop. */
export const infoLink = readOnlyRecord('InfoLink', {
  id: required(text()),
  title: required(text()),
  href: required(text()),
});
export interface InfoLink extends RecordOf<typeof infoLink> {}

/** The smallest width and height, in pixels, at which a picture still looks sharp in the picture chooser. */
const SMALL = 160;

/** The address of the smallest copy of a picture that is still sharp; empty if WordPress has none. */
const smallCopy: Field<string> = {
  read(stored) {
    const copies = Object.values(Object(Object(stored).sizes)).map(Object);
    const [smallest] = copies
      .filter(({ width, height, source_url }) => Math.min(width, height) >= SMALL && typeof source_url === 'string')
      .sort((one, other) => one.width * one.height - other.width * other.height);
    return smallest?.source_url ?? '';
  },
  write: () => undefined,
};

const ownPicture = orBlank(inside('src', orBlank(text())));

/** A post's picture. The app's plug-in sends it as `image`, WordPress alone inside `_embedded`. */
const postPicture: Field<string> = {
  ...ownPicture,
  read(stored, siblings) {
    const featured = Object(Object(siblings?._embedded)['wp:featuredmedia'])[0];
    return ownPicture.read(stored) || smallCopy.read(Object(featured).media_details);
  },
};

/** A post, page or media entry of the site's blog. Titles and texts hold HTML. */
export const post = readOnlyRecord('Post', {
  id: wholeNumber,
  link: required(text()),
  title: inside('rendered', text()),
  content: inside('rendered', text()),
  excerpt: inside('rendered', text()),
  image: postPicture,
  category_name: text(),
  source_url: text(),
  small_copy: under('media_details', smallCopy),
});
export interface Post extends RecordOf<typeof post> {}

/** A product category or a brand. Parent 0 means top-level. */
export const category = readOnlyRecord('Category', {
  id: wholeNumber,
  name: text(),
  description: text(),
  parent: wholeNumber,
  count: wholeNumber,
  image: {
    ...text(),
    read: (stored, siblings) =>
      currentSite.site.type === 'odoo'
        ? `${currentSite.url}/web/image?model=product.public.category&id=${siblings?.id}&field=image_1920`
        : orBlank(text()).read(stored),
  },
});
export interface Category extends RecordOf<typeof category> {}

export const isTopLevelCategory = ({ parent }: Category) => parent === 0;

export const store = readOnlyRecord('Store', {
  id: optional(wholeNumber),
  name: optional(text()),
  icon: orBlank(text()),
  banner: orBlank(text()),
  description: text(),
  average_rating: number(0),
  rating_count: wholeNumber,
});
export interface Store extends RecordOf<typeof store> {}
