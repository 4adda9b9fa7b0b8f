import { useRef } from 'react';
import { isEditedLast, useScrollToEdited } from '../../../toolkit/navigation/edited';
import { useReportTouch } from '../BlockEditorContext';
import './EditableItem.css';

/**
 * Props for the element that shows one item of a block, so that a tap reports the item. With the class
 * `editable-item`, the element has a frame while the item is edited.
 */
export function useEditableItem(item: object | undefined, isFramed = true) {
  const ref = useRef<HTMLDivElement>(null);
  const isEdited = useScrollToEdited(isFramed && item && isEditedLast(item) ? item : undefined, ref);
  return { ref, 'data-edited': isEdited || undefined, ...useReportTouch(item) };
}
