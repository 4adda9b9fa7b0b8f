import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PageTile } from '../../editor_kit/PageTile';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { VendorAppSettingsPage } from './VendorAppSettingsPage';

/** The app that the shop's vendors have. */
export function VendorAppPage() {
  const { open } = useViews();
  return (
    <Page isNarrow title="Vendor App">
      <PageTile
        label="Settings"
        icon={editorIcon('settings_outlined')}
        onPress={() => open(<VendorAppSettingsPage />)}
      />
    </Page>
  );
}
