import { useRef } from 'react';
import { useScrollToEdited } from '../../../toolkit/navigation/edited';
import { useTouched } from '../BlockEditorContext';
import './ShownItem.css';

/**
 * For the element, with the class `shown-item`, that shows one of the things of a block: a tap tells which it was, and it
 * is framed while that is edited, where others stand beside it.
 */
export function useShownItem(item: object | undefined, isFramed = true) {
  const ref = useRef<HTMLDivElement>(null);
  const isEdited = useScrollToEdited(isFramed ? item : undefined, ref);
  return { ref, 'data-edited': isEdited || undefined, ...useTouched(item) };
}
