import { CategoryName } from '../../blocks/preview/categories/CategoryName';
import type { Category } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { ClampedText } from '../../toolkit/content/ClampedText';
import type { ListTileProps } from '../../toolkit/controls/ListTile';
import { CategoryPicture } from '../categories/CategoryPicture';

export const categoryRow = (category: Category): Pick<ListTileProps, 'leading' | 'title' | 'subtitle'> => ({
  leading: <CategoryPicture category={category} />,
  title: <CategoryName category={category} lines={2} />,
  subtitle: category.description && <ClampedText lines={2}>{htmlToPlainText(category.description)}</ClampedText>,
});
