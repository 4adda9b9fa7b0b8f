import { CategoryTree } from '../categories/CategoryTree';
import { CategoryPage } from './CategoryPage';

/** The whole tree, branch by branch. */
export const CategoryTreeLayout = () => <CategoryPage>{() => <CategoryTree />}</CategoryPage>;
