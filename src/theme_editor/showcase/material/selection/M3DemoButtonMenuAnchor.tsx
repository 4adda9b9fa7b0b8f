/*
 * Shows a button that opens a menu of three items with icons. The hook takes the entries and
 * returns the props that turn the button into the menu's anchor. The entries carry no action of
 * their own.
 */
import { type EditorIconName, editorIcon } from '../../../../catalogues/icons/editorIcons';
import { Button } from '../../../../toolkit/controls/Button';
import { IconView } from '../../../../toolkit/controls/IconView';
import { usePopupMenu } from '../../../../toolkit/overlays/usePopupMenu';

const entry = (label: string, icon: EditorIconName) => ({ label, leading: <IconView icon={editorIcon(icon)} /> });
const entries = [
  entry('Item 1', 'people_alt_outlined'),
  entry('Item 2', 'remove_red_eye_outlined'),
  entry('Item 3', 'refresh'),
];

export const M3DemoButtonMenuAnchor = () => (
  <Button kind="tonal" {...usePopupMenu({ label: 'Items', entries }, 'menu')}>
    Show menu
  </Button>
);
