import { createContext, useContext } from 'react';
import type { Block } from '../../model/block';
import { useViews, type Views } from '../../toolkit/navigation/useViews';

/**
 * Opens the settings of a block whose preview was tapped, among the pages over that preview. The application says how:
 * previews know no editors. The item is what the finger touched of all that the block shows.
 */
export const BlockEditorContext = createContext<((block: Block, views: Views, item?: object) => void) | null>(null);

/** Nothing where a block is only looked at. */
export function useBlockEditor(): ((block: Block, item?: object) => void) | undefined {
  const openEditor = useContext(BlockEditorContext);
  const views = useViews();
  return openEditor ? (block, item) => openEditor(block, views, item) : undefined;
}

/** What the finger touched last of the things that the block around shows. */
export const TouchedItem = createContext<{ current?: object }>({});
