import type { AppModel } from '../../../model/AppModel';
import type { Block } from '../../../model/block';
import { categoriesOf } from '../../preview/categories/categoriesOf';
import { productsOf } from '../../preview/products/productsOf';

/** What is seen first in a block, which tells two of one kind apart. */
export function firstPicture(block: Block, model: AppModel): string {
  const { blockType, children, posts, stores } = block;
  const pictures = /^(category|brand)/.test(blockType ?? '')
    ? categoriesOf(block, model).map(({ image }) => image)
    : blockType?.startsWith('product')
      ? productsOf(block, model).map(({ images }) => images[0]?.src)
      : [...children.map(({ image }) => image), ...posts.map(({ image }) => image), ...stores.map(({ icon }) => icon)];
  return pictures.find(Boolean) ?? '';
}
