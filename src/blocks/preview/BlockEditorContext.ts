import { createContext, useContext } from 'react';
import type { Block } from '../../model/block';
import { useViews, type Views } from '../../toolkit/navigation/useViews';

/** What the finger touches of a block is one of the things that it shows, its heading, or else the block itself. */
export const heading = {};

/** Without a finger nothing is touched: the keyboard knows the block as a whole. */
export type OpenBlockEditor = (block: Block, views: Views, touched?: object) => void;

/**
 * Opens the settings of a block whose preview was tapped, among the pages over that preview. The application says how:
 * previews know no editors. "open" where they stand beside the preview already, null where blocks are only looked at.
 */
export const BlockEditorContext = createContext<OpenBlockEditor | 'open' | null>(null);

/** Nothing where a tap opens no settings. */
export function useBlockEditor(): ((block: Block, touched?: object) => void) | undefined {
  const openEditor = useContext(BlockEditorContext);
  const views = useViews();
  return typeof openEditor === 'function' ? (block, touched) => openEditor(block, views, touched) : undefined;
}

/** Whether the blocks around belong to who sees them. */
export const useIsEditable = () => useContext(BlockEditorContext) !== null;

/** What the finger touched last of the block around. */
export const Touched = createContext<{ current?: object }>({});

/** For the element that shows this part of a block. One that lies further in says more. */
export function useTouched(part: object | undefined) {
  const touched = useContext(Touched);
  return {
    onPointerDownCapture: () => {
      touched.current = part;
    },
  };
}
