import type { ReactNode } from 'react';
import { ViewButton } from './ViewButton';

/** Row properties that keep a menu in view while the owner edits it: its preview, and a button that shows all of it. */
export const menuPreviewProps = <Edited,>(menu: (record: Edited) => ReactNode) => ({
  preview: menu,
  actions: (record: Edited) => <ViewButton preview={menu(record)} />,
});
