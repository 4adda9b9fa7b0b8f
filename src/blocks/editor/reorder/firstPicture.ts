import type { AppModel } from '../../../model/AppModel';
import type { Block } from '../../../model/block';
import { categoriesOf, postsOf, productsOf, storesOf } from '../../preview/goodsOf';

const picturesOfGroups = (block: Block, model: AppModel) => categoriesOf(block, model).map(({ image }) => image);

const pictures: [kind: string, read: (block: Block, model: AppModel) => (string | undefined)[]][] = [
  ['category', picturesOfGroups],
  ['brand', picturesOfGroups],
  ['product', (block, model) => productsOf(block, model).map(({ images }) => images[0]?.src)],
  ['post', (block, model) => postsOf(block, model).map(({ image }) => image)],
  ['store', (block, model) => storesOf(block, model).map(({ icon }) => icon)],
];

/** What is seen first in a block, which tells two of one kind apart. */
export function firstPicture(block: Block, model: AppModel): string {
  const [, read] = pictures.find(([kind]) => block.blockType?.startsWith(kind)) ?? [];
  return (read?.(block, model) ?? block.children.map(({ image }) => image)).find(Boolean) ?? '';
}
