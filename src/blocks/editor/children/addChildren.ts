import { runInAction } from 'mobx';
import type { Block } from '../../../model/block';
import { isSameRecord } from '../../../model/isSameRecord';
import { type MenuItem, menuItem, newMenuItem } from '../../../model/menuItem';
import { blockKinds } from '../kinds/blockKinds';

/** The sample children of a new block that the owner hasn't changed yet. */
function samplesIn({ blockType, children }: Block): readonly MenuItem[] {
  const samples = (blockType && blockKinds[blockType].initialValues?.()?.children) ?? [newMenuItem()];
  return children.filter((child) => samples.some((sample) => isSameRecord(menuItem, child, sample)));
}

/**
 * Adds children to a block and returns the last of them. New pictures first fill existing children that have none,
 * which keep their links and titles. Unused samples are removed, because customers would see them empty.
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
    // Banner presets are arranged for a fixed number of banners, so their unused samples stay.
    const isFixed = block.blockType === 'bannerPresets';
    for (const sample of samples)
      if (!isFixed && !filled.includes(sample)) children.splice(children.indexOf(sample), 1);
    return filled.at(-1);
  });
}
