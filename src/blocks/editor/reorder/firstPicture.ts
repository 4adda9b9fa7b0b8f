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

/** The address of the first picture in a block. It tells blocks of the same type apart in lists. */
export function firstPicture(block: Block, model: AppModel): string {
  const [, read] = pictures.find(([kind]) => block.blockType?.startsWith(kind)) ?? [];
  return (read?.(block, model) ?? block.children.map(({ image }) => image)).find(Boolean) ?? '';
}
