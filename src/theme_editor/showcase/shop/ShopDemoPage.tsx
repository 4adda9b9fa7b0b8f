import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { SearchTextField } from '../../../toolkit/controls/SearchTextField';
import { TileGrid } from '../../../toolkit/layouts/TileGrid';
import { Page } from '../../../toolkit/navigation/Page';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { DemoAboutButton } from '../DemoAboutButton';
import { ShopCartButton } from './ShopCartButton';
import { ShopCategoryCard } from './ShopCategoryCard';
import './ShopDemoPage.css';
import { ShopProductCard } from './ShopProductCard';
import { sampleCategories, sampleProducts } from './sampleProducts';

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
