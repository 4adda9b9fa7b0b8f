import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { PageTile } from '../../editor_kit/PageTile';
import { PanelPage } from '../../editor_kit/PanelPage';
import { useViews } from '../../toolkit/navigation/useViews';
import { sideMenuRow } from './sideMenuRow';

const { label, icon, value, rows, preview, actions } = sideMenuRow;

/**
 * A second way to the side menu, above the list of menu pages. Vendors' apps lack it, since they may share the shop's
 * menu.
 */
export const SideMenuTile = observer(function SideMenuTile() {
  const { open } = useViews();
  const { vendor } = useAppModel().design;
  if (vendor) return null;
  return <PageTile label={label} icon={icon} value={value()} onPress={() => open(<SideMenuPage />)} />;
});

const SideMenuPage = observer(function SideMenuPage() {
  const { appSettings } = useAppModel().design;
  const settings = appSettings.content;
  return (
    <PanelPage
      title={label}
      document={appSettings}
      panel={rows}
      record={settings}
      preview={preview(settings)}
      actions={actions(settings)}
    />
  );
});
