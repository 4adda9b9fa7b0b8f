import { filmNames } from './films/films';
import { pictureNames } from './pictures/drawPicture';
import type { Shop } from './Shop';
import { pictureAt } from './stock/storeData';
import { isVideo, numberOf } from './website/Uploads';

/** The folders of an OpenCart server whose names differ from those of their albums of pictures. */
const folders: Record<string, string> = {
  products: 'catalog/demo',
  categories: 'catalog/demo/categories',
  brands: 'catalog/brands',
  vendors: 'catalog/vendors',
  shopfronts: 'catalog/vendors/shopfronts',
};

/** All pictures and films of the shop: first the owner's uploads, the newest one first, then its own. */
export const filesOf = (site: string, { uploads }: Shop) => {
  const begun = [...pictureNames, ...filmNames.map((film) => `films/${film}`)];
  return [...uploads.names.map((file) => `uploads/${file}`), ...begun].map((name) => {
    const [album = ''] = name.split('/');
    const address = pictureAt(site, name);
    return {
      id: album === 'uploads' ? 5000 + numberOf(name) : 1001 + begun.indexOf(name),
      name,
      address,
      isVideo: isVideo(name),
      folder: folders[album] ?? album,
      file: address.slice(address.lastIndexOf('/') + 1),
    };
  });
};
