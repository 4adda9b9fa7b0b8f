import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { useViews } from '../../../toolkit/navigation/useViews';
import { usePopupMenu } from '../../../toolkit/overlays/usePopupMenu';
import { AppBarStyleChooser } from '../../app_bar/AppBarStyleChooser';

/** Templates say nothing of the app's bar, which is seen on each of their phones. */
export function AppBarMenu() {
  const { open } = useViews();
  const openChooser = () => open(<AppBarStyleChooser />);
  const menu = usePopupMenu({ label: 'More', entries: [{ label: 'AppBar Settings' }], onPick: openChooser });
  return <IconButton {...menu} label="More" icon={editorIcon('more_vert')} />;
}
