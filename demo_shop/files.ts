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
export function filesOf(site: string) {
  const pictures = pictureNames.map((name) => ({ name, path: `pictures/${name}.svg`, thumb: pictureAt(site, name) }));
  const films = filmNames.map((name) => ({ name: `films/${name}`, path: `pictures/films/${name}`, thumb: '' }));
  return [...pictures, ...films].map((file) => {
    const [album = ''] = file.name.split('/');
    return {
      ...file,
      address: `${site}/${file.path}`,
      folder: folders[album] ?? album,
      file: file.path.slice(file.path.lastIndexOf('/') + 1),
    };
  });
}
