import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { useViews } from '../../../toolkit/navigation/useViews';
import { usePopupMenu } from '../../../toolkit/overlays/usePopupMenu';
import { AppBarStyleChooser } from '../../app_bar/AppBarStyleChooser';

/** All theme templates are shown with the shop's own app bar, so its settings can be opened from their list. */
export function AppBarMenu() {
  const { open } = useViews();
  const openChooser = () => open(<AppBarStyleChooser />);
  const menu = usePopupMenu({ label: 'More', entries: [{ label: 'AppBar Settings' }], onPick: openChooser });
  return <IconButton {...menu} label="More" icon={editorIcon('more_vert')} />;
}
