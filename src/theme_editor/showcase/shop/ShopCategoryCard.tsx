/*
 * Shows a category as a card with its photo and its name in white on it, and opens the page of
 * that category when pressed.
 */
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { Card } from '../../../toolkit/controls/Card';
import { useViews } from '../../../toolkit/navigation/useViews';
import { textStyle } from '../../../toolkit/theme/textStyle';
import './ShopCategoryCard.css';
import { ShopCategoryPage } from './ShopCategoryPage';
import type { SampleCategory } from './sampleProducts';

export function ShopCategoryCard({ category }: { category: SampleCategory }) {
  const { open } = useViews();
  // This focus has nothing to do with the keyboard: it only becomes a data attribute of the
  // wrapper.
  const { name, photo, focus } = category;
  return (
    <div className="shop-category-card" data-focus={focus}>
      <Card label={name} onPress={() => open(<ShopCategoryPage category={category} />)}>
        <NetworkImage address={photo} />
        <span style={{ ...textStyle('displayMedium'), color: '#fff' }}>
          <b>{name}</b>
        </span>
      </Card>
    </div>
  );
}
