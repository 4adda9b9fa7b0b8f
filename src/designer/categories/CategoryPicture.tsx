import type { Category } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { NetworkImage } from '../../toolkit/content/NetworkImage';
import './CategoryPicture.css';

const firstLetterOf = (text: string) => [...text.trim()][0]?.toUpperCase();

/** Fills its box. Where the shop has no picture, or it doesn't come, the category's first letter stands there. */
export const CategoryPicture = ({ category: { name, image } }: { category: Category }) => (
  <div className="category-picture" aria-hidden="true">
    <NetworkImage
      address={image}
      placeholder={<span className="category-letter">{firstLetterOf(htmlToPlainText(name))}</span>}
      placeholderColor="var(--secondary-container)"
    />
  </div>
);
