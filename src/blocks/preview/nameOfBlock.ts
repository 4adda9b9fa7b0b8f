import type { Block } from '../../model/block';
import { kindOfBlock } from '../../model/kindOfBlock';
import { htmlToPlainText } from '../../platform/htmlToPlainText';

/** The two lines of a row that stands for a block. */
export function linesOfBlock(block: Block) {
  const title = htmlToPlainText(block.title);
  const kind = kindOfBlock(block);
  return title ? { title, subtitle: kind } : { title: kind };
}

/** Tells a block from the others of its page, for who can't see it: "Banner Slider, Summer sale". */
export const nameOfBlock = (block: Block) =>
  [kindOfBlock(block), htmlToPlainText(block.title)].filter(Boolean).join(', ');
