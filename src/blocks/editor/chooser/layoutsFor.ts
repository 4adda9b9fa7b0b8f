import type { BlockType } from '../../../model/block';
import type { Platform } from '../../../model/site';
import { blockKinds } from '../kinds/blockKinds';

const servedPlatforms: readonly Platform[] = ['woocommerce', 'opencart', 'odoo', 'wordPressBlog'];

/** The types of blocks that the apps of a platform can show, by group, in the order of the chooser. */
export function layoutsFor(platform: Platform): Map<string, BlockType[]> {
  const groups = new Map<string, BlockType[]>();
  for (const type of Object.keys(blockKinds) as BlockType[]) {
    const { group, platforms = servedPlatforms } = blockKinds[type];
    if (!platforms.includes(platform)) continue;
    groups.set(group, [...(groups.get(group) ?? []), type]);
  }
  return groups;
}
