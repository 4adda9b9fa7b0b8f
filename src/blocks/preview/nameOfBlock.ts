import type { Block } from '../../model/block';
import { toTitleCase } from '../../model/toTitleCase';
import { htmlToPlainText } from '../../platform/htmlToPlainText';

export const kindOfBlock = ({ blockType }: Block) => toTitleCase(blockType ?? 'block');

/** The two lines of a row that stands for a block. */
export function linesOfBlock(block: Block) {
  const title = htmlToPlainText(block.title);
  const kind = kindOfBlock(block);
  return title ? { title, subtitle: kind } : { title: kind };
}

/** Tells a block from the others of its page, for who can't see it: "Banner Slider, Summer sale". */
export const nameOfBlock = (block: Block) =>
  [kindOfBlock(block), htmlToPlainText(block.title)].filter(Boolean).join(', ');
