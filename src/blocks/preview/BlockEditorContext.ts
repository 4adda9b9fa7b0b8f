import { createContext, useContext } from 'react';
import type { Block } from '../../model/block';
import { useViews, type Views } from '../../toolkit/navigation/useViews';

/** The item is what the finger touched of all that the block shows. */
export type OpenBlockEditor = (block: Block, views: Views, item?: object) => void;

/**
 * Opens the settings of a block whose preview was tapped, among the pages over that preview. The application says how:
 * previews know no editors. "open" where they stand beside the preview already, null where blocks are only looked at.
 */
export const BlockEditorContext = createContext<OpenBlockEditor | 'open' | null>(null);

/** Nothing where a tap opens no settings. */
export function useBlockEditor(): ((block: Block, item?: object) => void) | undefined {
  const openEditor = useContext(BlockEditorContext);
  const views = useViews();
  return typeof openEditor === 'function' ? (block, item) => openEditor(block, views, item) : undefined;
}

/** Whether the blocks around belong to who sees them. */
export const useIsEditable = () => useContext(BlockEditorContext) !== null;

/** What the finger touched last of the things that the block around shows. */
export const TouchedItem = createContext<{ current?: object }>({});
