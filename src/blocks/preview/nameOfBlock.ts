import type { Block } from '../../model/block';
import { kindOfBlock } from '../../model/kindOfBlock';
import { htmlToPlainText } from '../../platform/htmlToPlainText';

/** The title and subtitle of a list row that stands for a block. */
export function linesOfBlock(block: Block) {
  const title = htmlToPlainText(block.title);
  const kind = kindOfBlock(block);
  return title ? { title, subtitle: kind } : { title: kind };
}

/** The name of a block for screen readers, such as "Banner Slider, Summer sale". */
export const nameOfBlock = (block: Block) =>
  [kindOfBlock(block), htmlToPlainText(block.title)].filter(Boolean).join(', ');
