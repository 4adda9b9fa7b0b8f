import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import type { Panel } from '../../editor_kit/Panel';
import { PanelPage } from '../../editor_kit/PanelPage';
import type { AppSettings } from '../../model/appSettings';
import { documentKinds } from '../../model/documents/documentKinds';
import { useMediaQuery, wideWindow } from '../../toolkit/layouts/useMediaQuery';
import { appBarRow } from '../app_bar/appBarRow';
import { accountRow } from '../menus/accountRow';
import { sideMenuRow } from '../menus/sideMenuRow';
import { bottomNavigationRow } from '../navigation/bottomNavigationRow';
import { floatingButtonsRow } from '../navigation/floatingButtonsRow';
import { ShopApp } from '../navigation/ShopApp';
import { appSettingsRow } from './appSettingsRow';
import { loadingRow } from './loading/loadingRow';
import { pageLayoutsRow } from './pageLayoutsRow';
import { postListRow } from './post_list/postListRow';
import { tabBarRow } from './tabBarRow';

const siteSettings: Panel<AppSettings> = [
  appBarRow,
  pageLayoutsRow,
  appSettingsRow,
  sideMenuRow,
  accountRow,
  loadingRow,
  bottomNavigationRow,
  tabBarRow,
  floatingButtonsRow,
  postListRow,
];

/** A vendor's app has the settings of the shop's app until the owner switches on settings of its own. */
const vendorSettings: Panel<AppSettings> = [
  {
    control: 'switch',
    field: 'vendorSpecific',
    label: 'Use Vendor Specific Settings',
    help: 'While this is off, the settings of your shop’s app hold here too',
  },
  { control: 'group', rows: siteSettings, when: ({ vendorSpecific }) => vendorSpecific },
];

/** Settings that apply to the whole app. In a wide window the app is shown beside them. */
export const SiteSettingsPage = observer(function SiteSettingsPage() {
  const { design, designedStore, currentSite } = useAppModel();
  const { appSettings } = design;
  const push = design.document(documentKinds.pushSettings(currentSite.site.type));
  const isWide = useMediaQuery(wideWindow);
  return (
    <PanelPage
      title="Site Settings"
      document={appSettings}
      secondDocument={push.isDirty ? push : undefined}
      panel={designedStore ? vendorSettings : siteSettings}
      record={appSettings.content}
      preview={isWide ? <ShopApp settings={appSettings.content} /> : undefined}
    />
  );
});
