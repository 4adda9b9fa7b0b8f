export { IconsGrid as iconsGrid } from './IconsGrid';
export { IconsScroll as iconsScroll } from './IconsScroll';
export { ItemTiles as listTile } from './ItemTiles';
