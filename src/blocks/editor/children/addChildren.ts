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

/** Real pictures take the places of samples. Those that are left would be published with nothing to show, and go. */
export function addChildren(block: Block, added: readonly MenuItem[]): void {
  const { children } = block;
  const samples = added.some(({ image }) => image) ? samplesIn(block) : [];
  runInAction(() => {
    for (const [index, child] of added.entries()) {
      const sample = samples[index];
      if (sample) children[children.indexOf(sample)] = child;
      else children.push(child);
    }
    // An arrangement has a place for each of its pictures.
    if (block.blockType === 'bannerPresets') return;
    for (const left of samples.slice(added.length)) children.splice(children.indexOf(left), 1);
  });
}
