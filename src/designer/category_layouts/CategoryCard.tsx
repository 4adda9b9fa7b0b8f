import { CategoryName } from '../../blocks/preview/categories/CategoryName';
import type { Category } from '../../model/storeData';
import '../../toolkit/controls/Surface.css';
import './CategoryCard.css';
import { CategoryPicture } from '../categories/CategoryPicture';

export interface CategoryCardProps {
  category: Category;
  /** Of its name. */
  lines: number;
}

/** Fills its cell: below is the name, and the picture has what that leaves. */
export const CategoryCard = ({ category, lines }: CategoryCardProps) => (
  <div className="surface ink category-card">
    <CategoryPicture category={category} />
    <CategoryName category={category} lines={lines} />
  </div>
);
