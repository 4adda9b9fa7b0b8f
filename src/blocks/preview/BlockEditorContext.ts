import { createContext, useContext } from 'react';
import type { Block } from '../../model/block';
import { useViews, type Views } from '../../toolkit/navigation/useViews';

/** Stands for a block's heading where a tap reports which part of the block it hit. */
export const heading = {};

/**
 * `touched` is the tapped part: a child, `heading` or the block itself. It is undefined if the keyboard opened the
 * block.
 */
export type OpenBlockEditor = (block: Block, views: Views, touched?: object) => void;

/**
 * Opens the settings of a tapped block. The application provides the function, because previews can't import editors.
 * "open" means that the settings are open already, null that the blocks can't be edited.
 */
export const BlockEditorContext = createContext<OpenBlockEditor | 'open' | null>(null);

/** Returns the function that opens a block's settings, or undefined where taps do nothing. */
export function useBlockEditor(): ((block: Block, touched?: object) => void) | undefined {
  const openEditor = useContext(BlockEditorContext);
  const views = useViews();
  return typeof openEditor === 'function' ? (block, touched) => openEditor(block, views, touched) : undefined;
}

/** Whether the owner can edit the blocks around. False where blocks are only shown, as in ready-made designs. */
export const useIsEditable = () => useContext(BlockEditorContext) !== null;

/** The part of the surrounding block that a finger or mouse pressed last. */
export const TouchedPart = createContext<{ current?: object }>({});

/**
 * Props for the element that shows a part of a block, so that a tap reports this part. Of nested parts, the innermost
 * counts.
 */
export function useReportTouch(part: object | undefined) {
  const touched = useContext(TouchedPart);
  return {
    onPointerDownCapture: () => {
      touched.current = part;
    },
  };
}
