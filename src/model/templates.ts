import { block } from './block';
import { list, optional, orBlank, readOnly, text, under, vital } from './fields';
import { menuGroup } from './menuItem';
import { bottomNavBarSettings } from './navigationSettings';
import { type RecordOf, record } from './record';
import { designTheme } from './theme/designTheme';

/** What links of a ready-made design lead to in the shop that it comes from. Ids say nothing in another shop, names do. */
export const linkedPlace = record('LinkedPlace', {
  linkType: text(),
  linkId: text(),
  /** Its name, after those of the categories that it lies in, the top one first. */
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

/** A ready-made page, or one that the owner kept. */
export const blockTemplate = record('BlockTemplate', {
  name: text(),
  description: orBlank(optional(text())),
  blocks: vital(list(block)),
  places,
});
export interface BlockTemplate extends RecordOf<typeof blockTemplate> {}

/** A ready-made design for the whole app. */
export const appTemplate = record('AppTemplate', {
  name: optional(text()),
  description: optional(text()),
  bottomNavigationBar: orBlank(bottomNavBarSettings),
  theme: under('lumeno_theme', orBlank(designTheme)),
  blocks: under('lumeno_blocks', vital(orBlank(list(block)))),
  places,
});
export interface AppTemplate extends RecordOf<typeof appTemplate> {}
