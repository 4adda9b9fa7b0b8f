import { runInAction } from 'mobx';
import type { Block } from '../../model/block';

/** Puts others in place of the owner's blocks, and gives the way back. What was added since stays. */
export function replaceBlocks(blocks: Block[], others: readonly Block[]): () => void {
  const replaced = runInAction(() => blocks.splice(0, blocks.length, ...others));
  return () => {
    const added = blocks.filter((block) => !others.includes(block));
    runInAction(() => blocks.splice(0, blocks.length, ...replaced, ...added));
  };
}
