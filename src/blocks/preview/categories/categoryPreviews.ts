export { CategoryScroll as brandScroll, CategoryScroll as categoryScroll } from './CategoryScroll';
