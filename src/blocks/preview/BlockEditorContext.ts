import { createContext, useContext } from 'react';
import type { Block } from '../../model/block';
import { useViews, type Views } from '../../toolkit/navigation/useViews';

/**
 * Opens the settings of a block whose preview was tapped, among the pages over that preview. The application says how:
 * previews know no editors.
 */
export const BlockEditorContext = createContext<((block: Block, views: Views) => void) | null>(null);

/** Nothing where a block is only looked at. */
export function useBlockEditor(): ((block: Block) => void) | undefined {
  const openEditor = useContext(BlockEditorContext);
  const views = useViews();
  return openEditor ? (block) => openEditor(block, views) : undefined;
}
