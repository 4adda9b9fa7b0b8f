import { runInAction } from 'mobx';
import { type Block, type BlockType, newBlock } from '../../../model/block';
import { localTimeText } from '../../../model/saleEndDate';
import { blockKinds } from '../kinds/blockKinds';

const tenDays = 10 * 24 * 60 * 60 * 1000;

/** Starts a new block, whose layout the owner may still change. `applyInitialValues` completes it. */
export const blankBlock = (blockType: BlockType = 'bannerGrid') =>
  newBlock({ blockType, title: 'New', childHeight: 300, backgroundColor: 0xffffffff });

/** Completes a new block with the sizes and sample content of its type. Its sale ends ten days after this call. */
export function applyInitialValues(block: Block): Block {
  const content = block.blockType && blockKinds[block.blockType].initialValues?.();
  const saleEndDate = localTimeText(new Date(Date.now() + tenDays));
  runInAction(() => Object.assign(block, { saleEndDate, flashSale: false }, content));
  return block;
}
