import { block } from './block';
import { list, optional, orBlank, text, under, vital } from './fields';
import { menuGroup } from './menuItem';
import { bottomNavBarSettings } from './navigationSettings';
import { type RecordOf, record } from './record';
import { designTheme } from './theme/designTheme';

/** A ready-made menu or account page. */
export const menuTemplate = record('MenuTemplate', {
  description: optional(text()),
  name: optional(text()),
  menuGroup: vital(list(menuGroup)),
});
export interface MenuTemplate extends RecordOf<typeof menuTemplate> {}

/** A ready-made page, or one that the owner kept. */
export const blockTemplate = record('BlockTemplate', {
  name: text(),
  description: orBlank(optional(text())),
  blocks: vital(list(block)),
});
export interface BlockTemplate extends RecordOf<typeof blockTemplate> {}

/** A ready-made design for the whole app. */
export const appTemplate = record('AppTemplate', {
  name: optional(text()),
  description: optional(text()),
  bottomNavigationBar: orBlank(bottomNavBarSettings),
  theme: under('lumeno_theme', orBlank(designTheme)),
  blocks: under('lumeno_blocks', vital(orBlank(list(block)))),
});
export interface AppTemplate extends RecordOf<typeof appTemplate> {}
