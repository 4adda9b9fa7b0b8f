export { CategoryGrid as brandGrid, CategoryGrid as categoryGrid } from './CategoryGrid';
export { CategoryList as brandList, CategoryList as categoryList } from './CategoryList';
export { CategoryListTile as brandListTile, CategoryListTile as categoryListTile } from './CategoryListTile';
export { CategoryPresets as brandPresets, CategoryPresets as categoryPresets } from './CategoryPresets';
export { CategoryScroll as brandScroll, CategoryScroll as categoryScroll } from './CategoryScroll';
