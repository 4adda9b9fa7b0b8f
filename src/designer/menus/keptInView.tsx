import type { ReactNode } from 'react';
import { ViewButton } from './ViewButton';

/** For the rows that lead to a menu's pages: what these show of the menu while it is changed. */
export const keptInView = <Edited,>(menu: (record: Edited) => ReactNode) => ({
  preview: menu,
  actions: (record: Edited) => <ViewButton preview={menu(record)} />,
});
