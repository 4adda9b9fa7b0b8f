import { useEffect, useState } from 'react';
import type { Block } from '../../model/block';
import { canBeDrawn, loadPreviews } from './previewFamilies';

/**
 * Whether the code for all blocks of a page is loaded. Until then the page isn't shown, because it would jump as blocks
 * appear. Blocks that are added later don't hide it again.
 */
export function useFirstPreviews(blocks: readonly Block[]): boolean {
  const [awaited, setAwaited] = useState<readonly Block[]>();
  useEffect(() => void loadPreviews(blocks).then(() => setAwaited(blocks)), [blocks]);
  return awaited === blocks || canBeDrawn(blocks);
}
