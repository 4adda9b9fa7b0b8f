import { childPictures } from '../../blocks/editor/children/childrenRows';
import { LazyCode } from '../../toolkit/content/LazyCode';

/** The list of blocks beside the preview in a wide window. */
export const blockList = new LazyCode(() => import('../../blocks/editor/reorder/BlockList'));

/** Delay in milliseconds that keeps the network free for an owner who presses the first block at once. */
const FIRST_LOOK = 2000;

/**
 * Loads the editors of blocks, and a moment later their icon font and child pictures, so that no press waits for these.
 * Call this after the home page was drawn, which appears sooner without them.
 */
export async function loadEditors(isWide: boolean) {
  if (isWide) void blockList.load();
  await import('../../blocks/editor/settings/BlockSettingsEditor');
  setTimeout(() => {
    document.fonts.load('1em "Editor Icons 0"').catch(() => {});
    childPictures.load().catch(console.error);
  }, FIRST_LOOK);
}
