import { category } from '../../../model/storeData';
import { samplePictures } from './samplePictures';

const names = ['New', 'Women', 'Men', 'Children', 'Home', 'Garden', 'Sports', 'Sale'];

/** Stand in for those of a shop that has none yet. */
export const sampleCategories = names.map((name, index) =>
  category.make({ id: index + 1, name, image: samplePictures[index % samplePictures.length] }),
);
