import type { Category } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { NetworkImage } from '../../toolkit/content/NetworkImage';
import './CategoryPicture.css';

const firstLetterOf = (text: string) => [...text.trim()][0]?.toUpperCase();

/** Fills its parent. A category without a picture, or whose picture doesn't load, shows its first letter. */
export const CategoryPicture = ({ category: { name, image } }: { category: Category }) => (
  <div className="category-picture" aria-hidden="true">
    <NetworkImage
      address={image}
      placeholder={<span className="category-letter">{firstLetterOf(htmlToPlainText(name))}</span>}
      placeholderColor="var(--secondary-container)"
    />
  </div>
);
