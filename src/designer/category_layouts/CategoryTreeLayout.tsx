import { CategoryTree } from '../categories/CategoryTree';
import { CategoryPage } from './CategoryPage';

export const CategoryTreeLayout = () => <CategoryPage>{() => <CategoryTree />}</CategoryPage>;
