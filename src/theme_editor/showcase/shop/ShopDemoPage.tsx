import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { Card } from '../../../toolkit/controls/Card';
import { SearchTextField } from '../../../toolkit/controls/SearchTextField';
import { TileGrid } from '../../../toolkit/layouts/TileGrid';
import { Page } from '../../../toolkit/navigation/Page';
import { useViews } from '../../../toolkit/navigation/useViews';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { DemoAboutButton } from '../DemoAboutButton';
import { ShopCartButton } from './ShopCartButton';
import { ShopCategoryPage } from './ShopCategoryPage';
import { ShopProductCard } from './ShopProductCard';
import { type SampleCategory, sampleCategories, sampleProducts } from './sampleProducts';
import './ShopDemoPage.css';

function ShopCategoryCard({ category }: { category: SampleCategory }) {
  const { open } = useViews();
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

export function ShopDemoPage() {
  const [wanted, setWanted] = useState('');
  const found = sampleProducts.filter(({ name }) => name.toLowerCase().includes(wanted.toLowerCase()));
  const actions = (
    <>
      <ShopCartButton />
      <DemoAboutButton name="Shop" icon={editorIcon('star')}>
        Shows the theme on a small shop app. Nothing is sold here.
      </DemoAboutButton>
    </>
  );
  return (
    <Page
      label="Shop"
      title={<SearchTextField hint="Search..." value={wanted} onChange={setWanted} endsWhenCleared />}
      actions={actions}
    >
      {wanted ? (
        <TileGrid
          items={found}
          widestTile={216}
          ratio={0.7}
          rowGap={24}
          columnGap={24}
          padding={{ top: 24, right: 16, bottom: 24, left: 16 }}
        >
          {(product) => <ShopProductCard product={product} />}
        </TileGrid>
      ) : (
        <div className="shop-categories">
          <h2 style={textStyle('headlineSmall')}>Shop by Category</h2>
          {sampleCategories.map((category) => (
            <ShopCategoryCard key={category.name} category={category} />
          ))}
        </div>
      )}
    </Page>
  );
}
