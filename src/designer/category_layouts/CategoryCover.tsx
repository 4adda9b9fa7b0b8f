import { CategoryName } from '../../blocks/preview/categories/CategoryName';
import type { Category } from '../../model/storeData';
import './CategoryCover.css';
import { CategoryPicture } from '../categories/CategoryPicture';

export interface CategoryCoverProps {
  category: Category;
  /** The number of lines that the category's name may take. */
  lines: number;
}

/** A large picture of a category with its name on it. */
export const CategoryCover = ({ category, lines }: CategoryCoverProps) => (
  <div className="ink category-cover">
    <CategoryPicture category={category} />
    <CategoryName category={category} lines={lines} />
  </div>
);
