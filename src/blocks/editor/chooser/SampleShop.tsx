import { type ReactNode, useState } from 'react';
import type { App } from '../../../api/App';
import { AppContext, useApp } from '../../../app_context/useApp';
import { product, productImage } from '../../../model/product';
import { storeBootstrap } from '../../../model/storeBootstrap';
import { category, isTopLevelCategory, post, store } from '../../../model/storeData';
import { samplePictures } from './samplePictures';

const names = ['New', 'Women', 'Men', 'Children', 'Home', 'Garden', 'Sports', 'Sale'];
const description = 'A few words that make you want to see more';

const each = <Thing,>(make: (name: string, picture: string, id: number) => Thing): Thing[] =>
  names.map((name, index) => make(name, samplePictures[index % samplePictures.length]!, index + 1));

const departments = each((name, image, id) => category.make({ id, name, image, description, count: 12 }));

/** Sample subcategories. Each department has the same four. */
const shelves = departments.flatMap(({ id: parent }) =>
  ['Favourites', 'New in', 'Gifts', 'Last pieces'].map((name, index) => {
    const image = samplePictures[(parent + index) % samplePictures.length];
    return category.make({ id: parent * 10 + index, parent, name, image, description, count: 3 });
  }),
);

const samples = {
  categories: [...departments, ...shelves],
  products: each((name, src, id) =>
    product.make({ id, name, description, images: [productImage.make({ src })], formattedPrice: '$20' }),
  ),
  stores: each((name, picture, id) => store.make({ id, name, icon: picture, banner: picture, description })),
  posts: each((title, image, id) => post.make({ id, title, image, excerpt: description, category_name: 'News' })),
};

const fewOf = <Thing,>(own: Thing[], others: Thing[]) => (own.length > 0 ? own.slice(0, names.length) : others);

function sampleOf(app: App): App {
  const { recentProducts, categories, brands, stores, posts } = app.model.shopData;
  const shopData = storeBootstrap.make({
    recentProducts: fewOf(recentProducts, samples.products),
    categories: fewOf(categories.filter(isTopLevelCategory), samples.categories),
    brands: fewOf(brands.filter(isTopLevelCategory), samples.categories),
    stores: fewOf(stores, samples.stores),
    posts: fewOf(posts, samples.posts),
  });
  // Replaces only the shop's data. Everything else comes from the real application.
  return { ...app, model: Object.create(app.model, { shopData: { value: shopData } }) };
}

/**
 * Gives the blocks inside only a few products, categories and posts, which is enough to compare layouts. Samples
 * replace what the shop doesn't have.
 */
export function SampleShop({ children }: { children: ReactNode }) {
  const app = useApp();
  const [sample] = useState(() => sampleOf(app));
  return <AppContext value={sample}>{children}</AppContext>;
}
