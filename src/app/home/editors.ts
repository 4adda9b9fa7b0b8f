/** They come after the home page, which is seen sooner without them. */
export const editors = () => import('../../blocks/editor/openEditors');
export const blocksMenu = () => import('../../designer/templates/BlocksMenuPage');

/** In milliseconds: who presses the first block at once has its page before that. */
const FIRST_LOOK = 2000;

/** What the owner may want after that, so that no later press waits for it. */
export const loadRest = () =>
  setTimeout(() => {
    document.fonts.load('1em "Editor Icons 0"').catch(() => {});
  }, FIRST_LOOK);
