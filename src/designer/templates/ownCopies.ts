import type { App } from '../../api/App';
import { type Block, type BlockType, block } from '../../model/block';
import { randomSaleEndDate } from '../../model/saleEndDate';
import type { Category } from '../../model/storeData';

const hostOf = (address: string) => (URL.canParse(address) ? new URL(address).host : '');

/** On a customer's phone these are other machines than here, or none. */
const onlyHere = /^(localhost|[^/]+\.localhost|127\.[\d.]+|\[::1\])(:|$)/;

/** Whether customers can see the picture, once it is a part of this shop's design. */
function isInReach(picture: string, { model, services }: App): boolean {
  const host = hostOf(picture);
  if (!host || host === hostOf(model.currentSite.url)) return true;
  return !onlyHere.test(host) && host !== hostOf(services.demoShop ?? '');
}

const pictureInHtml = /<img\b[^>]*?\bsrc\s*=\s*["']?([^"'\s>]+)[^>]*>/gi;

/**
 * Blocks for a design of this shop, made from others that stay as they are. A picture that lies where no customer gets to
 * it is left out, and the owner is asked for one of their own where it was.
 */
export const ownCopies = (blocks: readonly Block[], app: App): Block[] =>
  blocks.map((original) => {
    const own = block.copy(original);
    for (const child of own.children) {
      if (!isInReach(child.image, app)) child.image = '';
      child.description = child.description.replace(pictureInHtml, (tag, picture) =>
        isInReach(picture, app) ? tag : '',
      );
    }
    return own;
  });

/** Why places for pictures are empty in the copies, if any are. It follows what else is said of them. */
export function aboutPictures(blocks: readonly Block[], app: App): string {
  const pictures = blocks
    .flatMap(({ children }) => children)
    .flatMap(({ image, description }) => [
      image,
      ...Array.from(description.matchAll(pictureInHtml), ([, picture]) => picture!),
    ]);
  return pictures.every((picture) => isInReach(picture, app))
    ? ''
    : ' Customers can’t see sample pictures: add your own.';
}

/** Their sale is still running when a template is taken over. */
export function renewSales(blocks: readonly Block[]) {
  for (const block of blocks) randomSaleEndDate(block);
}

const withCategoryLinks: readonly (BlockType | null)[] = [
  'bannerSlider',
  'bannerGrid',
  'bannerList',
  'bannerPresets',
  'bannerScroll',
  'textList',
  'animatedText',
  'htmlList',
];

/** Leads banners and texts to categories of this shop that have something to see. Without any they stay as they are. */
export function linkToCategories(blocks: readonly Block[], categories: readonly Category[]) {
  const filled = categories.filter(({ count }) => count >= 2);
  if (filled.length === 0) return;
  for (const { blockType, children } of blocks) {
    if (!withCategoryLinks.includes(blockType)) continue;
    for (const child of children) {
      const { id, name } = filled[Math.floor(Math.random() * filled.length)]!;
      Object.assign(child, { linkType: 'category', linkId: String(id), title: name });
    }
  }
}
