import { CategoryName, type CategoryNameProps } from '../../blocks/preview/categories/CategoryName';
import '../../toolkit/controls/Surface.css';
import './CategoryCard.css';
import { CategoryPicture } from '../categories/CategoryPicture';

/** Fills its cell: below is the name, and the picture has what that leaves. */
export const CategoryCard = ({ category, ...name }: CategoryNameProps) => (
  <div className="surface ink category-card">
    <CategoryPicture category={category} />
    <CategoryName category={category} {...name} />
  </div>
);
