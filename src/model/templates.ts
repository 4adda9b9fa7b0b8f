import { block } from './block';
import { emptyAsNone, list, optional, text } from './fields';
import { menuGroup } from './menuItem';
import { type RecordOf, record } from './record';

/** A ready-made menu or account page. */
export const menuTemplate = record('MenuTemplate', {
  description: optional(text()),
  name: optional(text()),
  menuGroup: list(menuGroup),
});
export type MenuTemplate = RecordOf<typeof menuTemplate>;

/** A ready-made page, or one that the owner kept. */
export const blockTemplate = record('BlockTemplate', {
  name: text(),
  description: emptyAsNone,
  blocks: list(block),
});
export type BlockTemplate = RecordOf<typeof blockTemplate>;
