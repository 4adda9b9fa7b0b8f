import type { BlockType } from '../../../model/block';
import type { Platform } from '../../../model/site';
import { blockKinds } from '../kinds/blockKinds';

const servedPlatforms: readonly Platform[] = ['woocommerce', 'opencart', 'odoo', 'wordPressBlog'];

/** Whether the apps of a platform can show a type of block. */
export const isOffered = (type: BlockType, platform: Platform) =>
  (blockKinds[type].platforms ?? servedPlatforms).includes(platform);

/** The types of blocks that the apps of a platform can show, by group, in the order of the chooser. */
export function layoutsFor(platform: Platform): Map<string, BlockType[]> {
  const groups = new Map<string, BlockType[]>();
  for (const type of Object.keys(blockKinds) as BlockType[]) {
    if (!isOffered(type, platform)) continue;
    const { group } = blockKinds[type];
    groups.set(group, [...(groups.get(group) ?? []), type]);
  }
  return groups;
}
