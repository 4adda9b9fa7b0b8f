import { LazyCode } from '../../toolkit/content/LazyCode';

/** They come after the home page, which is seen sooner without them. */
export const editors = () => import('../../blocks/editor/openEditors');
export const blocksMenu = () => import('../../designer/templates/BlocksMenuPage');
/** Stands beside the page in a wide window. */
export const blockList = new LazyCode(() => import('../../blocks/editor/reorder/BlockList'));

/** In milliseconds: who presses the first block at once has its page before that. */
const FIRST_LOOK = 2000;

/** The editors now, and a moment later what the owner may press in them, so that no press waits for it. */
export async function loadEditors() {
  const { childPictures } = await editors();
  setTimeout(() => {
    document.fonts.load('1em "Editor Icons 0"').catch(() => {});
    childPictures.load().catch(console.error);
  }, FIRST_LOOK);
}
