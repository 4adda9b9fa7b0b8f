/*
 * Shows an icon button that opens a menu, whose third entry has entries of its own. The bottom app
 * bar and the menu samples both use it.
 */
import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { IconButton } from '../../../../toolkit/controls/IconButton';
import { usePopupMenu } from '../../../../toolkit/overlays/usePopupMenu';

const entries = [
  { label: 'Menu 1' },
  { label: 'Menu 2' },
  { label: 'Menu 3', entries: [{ label: 'Menu 3.1' }, { label: 'Menu 3.2' }, { label: 'Menu 3.3' }] },
];

export const M3DemoIconMenuAnchor = () => (
  <IconButton label="More" icon={editorIcon('more_vert')} {...usePopupMenu({ label: 'More', entries }, 'menu')} />
);
