import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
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
import { AppSettingsPage } from './AppSettingsPage';
import { loadingRow } from './loading/loadingRow';
import { pageLayoutsRow } from './pageLayoutsRow';
import { PostListPage } from './post_list/PostListPage';
import { tabBarRow } from './tabBarRow';

const siteSettings: Panel<AppSettings> = [
  appBarRow,
  pageLayoutsRow,
  {
    control: 'page',
    label: 'Settings',
    icon: editorIcon('tune'),
    value: () => 'Features, contact, logo and more',
    open: (settings, { open }) => open(<AppSettingsPage settings={settings} />),
  },
  sideMenuRow,
  accountRow,
  loadingRow,
  bottomNavigationRow,
  tabBarRow,
  floatingButtonsRow,
  {
    control: 'page',
    label: 'Post List Settings',
    icon: editorIcon('article_outlined'),
    value: () => 'How the posts of your blog look',
    open: ({ postsItemSettings }, { open }) => open(<PostListPage settings={postsItemSettings} />),
  },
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
  const { design, whoseApp, currentSite } = useAppModel();
  const { appSettings } = design;
  const push = design.document(documentKinds.pushSettings(currentSite.site.type));
  const isWide = useMediaQuery(wideWindow);
  return (
    <PanelPage
      title="Site Settings"
      document={appSettings}
      secondDocument={() => (push.isDirty ? push : undefined)}
      panel={whoseApp.store ? vendorSettings : siteSettings}
      record={appSettings.content}
      preview={isWide ? <ShopApp settings={appSettings.content} /> : undefined}
    />
  );
});
