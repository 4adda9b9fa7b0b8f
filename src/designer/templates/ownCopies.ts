import type { App } from '../../api/App';
import { type Block, block } from '../../model/block';
import { randomSaleEndDate } from '../../model/saleEndDate';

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
 * Blocks for a design of this shop, made from others that stay as they are. Their sales are still running. A picture that
 * lies where no customer gets to it is left out, and the owner is asked for one of their own where it was.
 */
export const ownCopies = (blocks: readonly Block[], app: App): Block[] =>
  blocks.map((original) => {
    const own = block.copy(original);
    randomSaleEndDate(own);
    for (const child of own.children) {
      if (!isInReach(child.image, app)) child.image = '';
      child.description = child.description.replace(pictureInHtml, (tag, picture) =>
        isInReach(picture, app) ? tag : '',
      );
    }
    return own;
  });

export const hasSamplePictures = (blocks: readonly Block[], app: App): boolean =>
  blocks
    .flatMap(({ children }) => children)
    .flatMap(({ image, description }) => [
      image,
      ...Array.from(description.matchAll(pictureInHtml), ([, picture]) => picture!),
    ])
    .some((picture) => !isInReach(picture, app));
