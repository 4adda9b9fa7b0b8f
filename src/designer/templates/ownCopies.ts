import type { App } from '../../api/App';
import { type Block, block } from '../../model/block';
import { randomSaleEndDate } from '../../model/saleEndDate';

const hostOf = (address: string) => (URL.canParse(address) ? new URL(address).host : '');

/** Hosts of this computer, which a customer's phone can't reach. */
const onlyHere = /^(localhost|[^/]+\.localhost|127\.[\d.]+|\[::1\])(:|$)/;

/** Whether customers could load the picture if it were part of this shop's design. */
function isInReach(picture: string, { model, services }: App): boolean {
  const host = hostOf(picture);
  if (!host || host === hostOf(model.currentSite.url)) return true;
  return !onlyHere.test(host) && host !== hostOf(services.demoShop ?? '');
}

const pictureInHtml = /<img\b[^>]*?\bsrc\s*=\s*["']?([^"'\s>]+)[^>]*>/gi;

/**
 * Copies blocks into a design of this shop. Sales get a new end date, and pictures that customers couldn't load are
 * left out for the owner to replace.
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
