import { createContext, useContext } from 'react';
import type { Block } from '../../model/block';
import { type Pages, usePages } from '../../toolkit/navigation/usePages';

/**
 * Opens the settings of a block whose preview was tapped, among the pages over that preview. The application says how:
 * previews know no editors.
 */
export const BlockEditorContext = createContext<((block: Block, pages: Pages) => void) | null>(null);

/** Nothing where a block is only looked at. */
export function useBlockEditor(): ((block: Block) => void) | undefined {
  const openEditor = useContext(BlockEditorContext);
  const pages = usePages();
  return openEditor ? (block) => openEditor(block, pages) : undefined;
}
