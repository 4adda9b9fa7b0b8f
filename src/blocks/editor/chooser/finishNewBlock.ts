import { runInAction } from 'mobx';
import { type Block, type BlockType, newBlock } from '../../../model/block';
import { localTimeText } from '../../../model/saleEndDate';
import { blockKinds } from '../kinds/blockKinds';

const tenDays = 10 * 24 * 60 * 60 * 1000;

/** What `finishNewBlock` completes once it is wanted. */
export const beginNewBlock = (blockType: BlockType = 'bannerGrid') =>
  newBlock({ blockType, title: 'New', childHeight: 300, backgroundColor: 0xffffffff });

/** Gives a block what suits its type, at the moment when it is added. */
export function finishNewBlock(block: Block): Block {
  const content = block.blockType && blockKinds[block.blockType].fresh?.();
  const saleEndDate = localTimeText(new Date(Date.now() + tenDays));
  runInAction(() => Object.assign(block, { saleEndDate, flashSale: false }, content));
  return block;
}
