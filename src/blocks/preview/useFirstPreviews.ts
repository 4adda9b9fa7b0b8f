import { useEffect, useState } from 'react';
import type { Block } from '../../model/block';
import { canBeDrawn, loadPreviews } from './previewFamilies';

/** Whether a page can be drawn at once: it would jump if its blocks came one by one. Those added later come alone. */
export function useFirstPreviews(blocks: readonly Block[]): boolean {
  const [awaited, setAwaited] = useState<readonly Block[]>();
  useEffect(() => void loadPreviews(blocks).then(() => setAwaited(blocks)), [blocks]);
  return awaited === blocks || canBeDrawn(blocks);
}
