import { CategoryName } from '../../blocks/preview/categories/CategoryName';
import type { Category } from '../../model/storeData';
import './CategoryCover.css';
import { CategoryPicture } from '../categories/CategoryPicture';

export interface CategoryCoverProps {
  category: Category;
  /** Of its name. */
  lines: number;
}

/** A large picture with the name on it. */
export const CategoryCover = ({ category, lines }: CategoryCoverProps) => (
  <div className="ink category-cover">
    <CategoryPicture category={category} />
    <CategoryName category={category} lines={lines} />
  </div>
);
