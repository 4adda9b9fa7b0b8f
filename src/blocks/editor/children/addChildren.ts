import { runInAction } from 'mobx';
import type { Block } from '../../../model/block';
import { isSameRecord } from '../../../model/isSameRecord';
import { type MenuItem, menuItem, newMenuItem } from '../../../model/menuItem';
import { blockKinds } from '../kinds/blockKinds';

/** The children that a block had when it was new, as long as nobody has touched them. */
function samplesIn({ blockType, children }: Block): readonly MenuItem[] {
  const fresh = (blockType && blockKinds[blockType].fresh?.()?.children) ?? [newMenuItem()];
  return children.filter((child) => fresh.some((sample) => isSameRecord(menuItem, child, sample)));
}

/**
 * Pictures go where one is missing or only a sample, and leave the link and the title that are there. Samples that are left
 * would be published with nothing to show, and go. Gives where the last one is.
 */
export function addChildren(block: Block, added: readonly MenuItem[]): MenuItem | undefined {
  const { children } = block;
  const havePictures = added.some(({ image }) => image);
  const samples = havePictures ? samplesIn(block) : [];
  const places = havePictures ? children.filter((child) => !child.image || samples.includes(child)) : [];
  return runInAction(() => {
    const filled = added.map((child, index) => {
      const place = places[index];
      if (place) place.image = child.image;
      else children.push(child);
      return place ?? child;
    });
    // An arrangement has a place for each of its pictures.
    const isFixed = block.blockType === 'bannerPresets';
    for (const sample of samples)
      if (!isFixed && !filled.includes(sample)) children.splice(children.indexOf(sample), 1);
    return filled.at(-1);
  });
}
