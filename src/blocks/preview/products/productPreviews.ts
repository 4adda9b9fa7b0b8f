export { ProductGrid as productGrid } from './ProductGrid';
export { ProductList as productList } from './ProductList';
export { ProductScroll as productScroll } from './ProductScroll';
