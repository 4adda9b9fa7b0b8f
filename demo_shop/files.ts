import { filmNames } from './films/films';
import { pictureNames } from './pictures/drawPicture';
import { pictureAt } from './stock/storeData';

/** Where an OpenCart server keeps the albums that aren't in the folder of their name. */
const folders: Record<string, string> = {
  products: 'catalog/demo',
  categories: 'catalog/demo/categories',
  brands: 'catalog/brands',
  vendors: 'catalog/vendors',
  shopfronts: 'catalog/vendors/shopfronts',
};

/** All pictures and films that the shop's owner has uploaded. */
export const filesOf = (site: string) =>
  [...pictureNames, ...filmNames.map((film) => `films/${film}`)].map((name) => {
    const [album = ''] = name.split('/');
    const address = pictureAt(site, name);
    return {
      name,
      address,
      isFilm: album === 'films',
      folder: folders[album] ?? album,
      file: address.slice(address.lastIndexOf('/') + 1),
    };
  });
