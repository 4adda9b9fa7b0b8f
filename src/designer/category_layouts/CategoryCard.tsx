import { CategoryName, type CategoryNameProps } from '../../blocks/preview/categories/CategoryName';
import '../../toolkit/controls/Surface.css';
import './CategoryCard.css';
import { CategoryPicture } from '../categories/CategoryPicture';

/** Fills its grid cell. The picture takes the height that the category's name leaves. */
export const CategoryCard = ({ category, ...name }: CategoryNameProps) => (
  <div className="surface ink category-card">
    <CategoryPicture category={category} />
    <CategoryName category={category} {...name} />
  </div>
);
