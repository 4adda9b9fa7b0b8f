export { ProductScroll as productScroll } from './ProductScroll';
