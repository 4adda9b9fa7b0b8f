/** They come after the home page, which is seen sooner without them. */
export const editors = () => import('../../blocks/editor/openEditors');
export const blocksMenu = () => import('../../designer/templates/BlocksMenuPage');
