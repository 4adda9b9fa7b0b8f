import type { ReactNode } from 'react';
import { useIsEditable } from '../../../blocks/preview/BlockEditorContext';
import { editEntry } from '../../../editor_kit/lists/editEntry';
import type { MenuGroup, MenuItem } from '../../../model/menuItem';
import { useViews } from '../../../toolkit/navigation/useViews';
import { menuItems } from '../menuItems';

/** Opens the rows of an item that was tapped in a preview, and keeps that in view. Nothing where it is only looked at. */
export function useItemOpener(preview: ReactNode) {
  const views = useViews();
  const openItem = (item: MenuItem, { menuItems: entries }: MenuGroup) =>
    void editEntry(views, { entries, kind: menuItems, preview }, item);
  return useIsEditable() ? openItem : undefined;
}
