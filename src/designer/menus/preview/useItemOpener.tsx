import type { ReactNode } from 'react';
import { useIsEditable } from '../../../blocks/preview/BlockEditorContext';
import { editEntry } from '../../../editor_kit/lists/editEntry';
import type { MenuGroup, MenuItem } from '../../../model/menuItem';
import { useViews } from '../../../toolkit/navigation/useViews';
import { menuItems } from '../menuItems';

/**
 * Returns a function that opens the form of a tapped menu item below `preview`, or undefined if the preview can't be
 * edited.
 */
export function useItemOpener(preview: ReactNode) {
  const views = useViews();
  const openItem = (item: MenuItem, { menuItems: entries }: MenuGroup) =>
    void editEntry(views, { entries, kind: menuItems, preview }, item);
  return useIsEditable() ? openItem : undefined;
}
