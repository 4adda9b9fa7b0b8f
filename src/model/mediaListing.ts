import { list, optional, text, wholeNumber } from './fields';
import { type RecordOf, readOnlyRecord } from './record';

/** A file or folder among the site's images. */
export const mediaItem = readOnlyRecord('MediaItem', {
  thumb: text(),
  name: text(),
  type: optional(text()),
  path: optional(text()),
  href: optional(text()),
});
export interface MediaItem extends RecordOf<typeof mediaItem> {}

/** One page of the list of files in an image folder. */
export const mediaListing = readOnlyRecord('MediaListing', {
  images: list(mediaItem),
  directory: optional(text()),
  filter_name: optional(text()),
  target: optional(text()),
  thumb: optional(text()),
  total: optional(wholeNumber),
  page: optional(wholeNumber),
});
