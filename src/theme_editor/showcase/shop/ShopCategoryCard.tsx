import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { Card } from '../../../toolkit/controls/Card';
import { useViews } from '../../../toolkit/navigation/useViews';
import { textStyle } from '../../../toolkit/theme/textStyle';
import './ShopCategoryCard.css';
import { ShopCategoryPage } from './ShopCategoryPage';
import type { SampleCategory } from './sampleProducts';

export interface ShopCategoryCardProps {
  category: SampleCategory;
  photo: string;
  /** What stays in view of a photo that is higher than the card. */
  focus: 'top' | 'center';
}

export function ShopCategoryCard({ category, photo, focus }: ShopCategoryCardProps) {
  const { open } = useViews();
  return (
    <div className="shop-category-card" data-focus={focus}>
      <Card label={category.name} onPress={() => open(<ShopCategoryPage category={category} />)}>
        <NetworkImage address={photo} />
        <span style={{ ...textStyle('displayMedium'), color: '#fff' }}>
          <b>{category.name}</b>
        </span>
      </Card>
    </div>
  );
}
