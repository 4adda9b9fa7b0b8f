import { block } from './block';
import { list, optional, orBlank, readOnly, text, under, vital } from './fields';
import { menuGroup } from './menuItem';
import { bottomNavBarSettings } from './navigationSettings';
import { type RecordOf, record } from './record';
import { designTheme } from './theme/designTheme';

/**
 * The target of a link in the shop that a ready-made design comes from. Its name is stored, too, because another shop
 * has other ids.
 */
export const linkedPlace = record('LinkedPlace', {
  linkType: text(),
  linkId: text(),
  /** The name of the link's target, after the names of its parent categories from the top down. */
  path: list(text()),
});
export interface LinkedPlace extends RecordOf<typeof linkedPlace> {}

const places = readOnly(list(linkedPlace));

/** A ready-made menu or account page. */
export const menuTemplate = record('MenuTemplate', {
  description: optional(text()),
  name: optional(text()),
  menuGroup: vital(list(menuGroup)),
  places,
});
export interface MenuTemplate extends RecordOf<typeof menuTemplate> {}

/** A ready-made page, or one that the owner has saved as a template. */
export const blockTemplate = record('BlockTemplate', {
  name: text(),
  description: orBlank(optional(text())),
  blocks: vital(list(block)),
  places,
});
export interface BlockTemplate extends RecordOf<typeof blockTemplate> {}

export const appTemplate = record('AppTemplate', {
  name: optional(text()),
  description: optional(text()),
  bottomNavigationBar: orBlank(bottomNavBarSettings),
  theme: under('lumeno_theme', orBlank(designTheme)),
  blocks: under('lumeno_blocks', vital(orBlank(list(block)))),
  places,
});
export interface AppTemplate extends RecordOf<typeof appTemplate> {}
