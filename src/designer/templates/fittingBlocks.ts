import { isOffered } from '../../blocks/editor/chooser/layoutsFor';
import { type Block, type BlockType, block } from '../../model/block';
import { currentSite } from '../../model/currentSite';
import { kindOfBlock } from '../../model/kindOfBlock';
import { inSentence } from '../../model/statusMessage';

/** For platforms whose apps lack a type of block, the type that comes closest. */
const closest: Partial<Record<BlockType, BlockType>> = {
  brandListTile: 'categoryListTile',
  brandPresets: 'categoryPresets',
  brandList: 'categoryList',
  brandGrid: 'categoryGrid',
  brandScroll: 'categoryScroll',
  brandSlider: 'categorySlider',
  productList: 'postListTile',
  productGrid: 'postList',
  productScroll: 'postScroll',
  productSlider: 'postSlider',
  animatedText: 'textList',
};

/** A block that shows offers or best sellers has no counterpart among posts, but one with the newest products has. */
const hasCounterpart = ({ blockType, linkType }: Block) =>
  !blockType?.startsWith('product') || linkType === '' || linkType === 'newArrivals';

function adapt(original: Block): Block | null {
  const { blockType } = original;
  const platform = currentSite.site.type;
  if (!blockType || isOffered(blockType, platform)) return original;
  const other = closest[blockType];
  if (!other || !isOffered(other, platform) || !hasCounterpart(original)) return null;
  return Object.assign(block.copy(original), { blockType: other, linkType: '', linkId: 0, flashSale: false });
}

/** Previews ask at every render, and need the same block each time. */
const known = new WeakMap<Block, Block | null>();

/** What a block of a ready-made design becomes in this shop; null if its app can't show anything like it. */
function fittingBlock(original: Block): Block | null {
  if (!known.has(original)) known.set(original, adapt(original));
  return known.get(original)!;
}

/** The blocks of a ready-made design as this shop's app can show them. */
export const fittingBlocks = (blocks: readonly Block[]): Block[] =>
  blocks.flatMap((original) => fittingBlock(original) ?? []);

/** Tells the owner which blocks of a ready-made design change or are left out; empty if none. */
export function aboutOtherBlocks(blocks: readonly Block[]): string {
  const nameOf = (it: Block) => `“${it.title || kindOfBlock(it)}”`;
  const leftOut = blocks.filter((original) => !fittingBlock(original)).map(nameOf);
  const replaced = blocks.flatMap((original) => {
    const fitting = fittingBlock(original);
    return fitting && fitting !== original ? `${nameOf(original)} becomes “${kindOfBlock(fitting)}”.` : [];
  });
  const without = leftOut.length > 0 && `It comes without ${inSentence(leftOut)}, which your app can’t show.`;
  return [without, ...replaced].filter(Boolean).join(' ');
}
