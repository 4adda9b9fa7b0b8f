import { LazyCode } from '../../toolkit/content/LazyCode';

/** The editors' code is loaded after the home page, which appears sooner without it. */
export const editors = () => import('../../blocks/editor/openEditors');
export const blocksMenu = () => import('../../designer/templates/BlocksMenuPage');
/** The list of blocks beside the preview in a wide window. */
export const blockList = new LazyCode(() => import('../../blocks/editor/reorder/BlockList'));

/** Delay in milliseconds that keeps the network free for an owner who presses the first block at once. */
const FIRST_LOOK = 2000;

/** Loads the editors, and a moment later their icon font and child pictures, so that no press waits for these. */
export async function loadEditors() {
  const { childPictures } = await editors();
  setTimeout(() => {
    document.fonts.load('1em "Editor Icons 0"').catch(() => {});
    childPictures.load().catch(console.error);
  }, FIRST_LOOK);
}
