import { observer } from 'mobx-react-lite';
import type { ReactElement, ReactNode } from 'react';
import type { App } from '../../api/App';
import { logOut } from '../../api/logOut';
import { needsLogin } from '../../api/UnexpectedAnswer';
import { useApp } from '../../app_context/useApp';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { detailOfSaved } from '../../editor_kit/documents/detailOfSaved';
import { SaveBarWithDrafts } from '../../editor_kit/documents/SaveBar';
import { PageTile } from '../../editor_kit/PageTile';
import { documentKinds, settingsOf } from '../../model/documents/documentKinds';
import type { Platform } from '../../model/site';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { Page } from '../../toolkit/navigation/Page';
import { useViews, type Views } from '../../toolkit/navigation/useViews';
import { NoDesignYet } from '../home/NoDesignYet';
import { confirmLogout } from '../leaveDesign';
import { SiteTitle } from '../SiteTitle';
import { NoSitePage } from '../sites/NoSitePage';
import { openLogin } from '../sites/openLogin';
import '../../editor_kit/PanelRows.css';
import './Dashboard.css';

interface Tile {
  title: string;
  /** `shop` is the shop's name, or its address if it has no name. */
  subtitle?(shop: string): ReactNode;
  icon: EditorIconName;
  /** The saved documents behind this tile. The tile tells when one of them has unsaved changes. */
  documents?(platform: Platform): readonly { option: string }[];
  isShown(app: App): boolean;
  onPress(views: Views, app: App): unknown;
}

const isLoggedIn = ({ model }: App) => model.shopData.user.id > 0;
/** Whether it is known who is logged in, if anybody. */
const isUserKnown = ({ model }: App) => model.design.homePage.isLoaded || needsLogin(model.designProblem);
/** OpenCart sites can be designed without a login. */
const mayDesign = (app: App) => isLoggedIn(app) || app.model.currentSite.site.type === 'opencart';
const isShopOwner = (app: App) =>
  isLoggedIn(app) &&
  app.model.shopData.user.role === 'administrator' &&
  app.model.currentSite.site.type === 'woocommerce';

const opens =
  (load: () => Promise<ReactElement>) =>
  ({ open }: Views) =>
    open(load());

const ofShop: Tile[] = [
  {
    title: 'Sites',
    subtitle: (shop) => (
      <>
        <span className="active-site">Active site</span> {shop}
      </>
    ),
    icon: 'dns_outlined',
    isShown: () => true,
    onPress: opens(() => import('../sites/SitesListPage').then((it) => <it.SitesListPage />)),
  },
  {
    title: 'Login',
    subtitle: (shop) => `Login to ${shop}`,
    icon: 'key',
    isShown: (app) => !mayDesign(app) && isUserKnown(app),
    onPress: openLogin,
  },
  {
    title: 'Logout',
    subtitle: (shop) => `Logout from ${shop}`,
    icon: 'logout',
    isShown: isLoggedIn,
    onPress: async (views, app) => {
      if (await confirmLogout(app, views, app.model.currentSite.url)) return logOut(app);
    },
  },
];

const ofApp: Tile[] = [
  {
    title: 'Settings',
    subtitle: () => 'All Settings',
    icon: 'settings_outlined',
    documents: settingsOf,
    isShown: mayDesign,
    onPress: opens(() => import('../../designer/settings/SiteSettingsPage').then((it) => <it.SiteSettingsPage />)),
  },
  {
    title: 'Pages',
    subtitle: () => 'Create beautiful pages',
    icon: 'article_outlined',
    documents: () => [documentKinds.pages],
    isShown: mayDesign,
    onPress: opens(() => import('../../designer/pages/AppPages').then((it) => <it.AppPages />)),
  },
  {
    title: 'Menu Groups List',
    subtitle: () => 'Create Lists of Groups of menus',
    icon: 'list',
    documents: () => [documentKinds.menuGroupPages],
    isShown: mayDesign,
    onPress: opens(() => import('../../designer/pages/MenuPages').then((it) => <it.MenuPages />)),
  },
  {
    title: 'Appearance',
    subtitle: () => 'Light or dark, here and in the previews',
    icon: 'contrast',
    isShown: mayDesign,
    onPress: opens(() => import('../../designer/settings/AppThemeModePage').then((it) => <it.AppThemeModePage />)),
  },
  {
    title: 'Tips',
    icon: 'live_help_outlined',
    isShown: (app) => mayDesign(app) && app.services.tips !== null,
    onPress: opens(() => import('../tips/TipsPage').then((it) => <it.TipsPage />)),
  },
];

const ofStaff: Tile[] = [
  {
    title: 'Vendor Specific Designs',
    subtitle: () => 'Design for Specific Vendor App',
    icon: 'storefront',
    isShown: isShopOwner,
    onPress: opens(() => import('../stores/SelectStorePage').then((it) => <it.SelectStorePage />)),
  },
  {
    title: 'Vendor App',
    subtitle: () => 'Design for Vendor App',
    icon: 'store',
    documents: () => [documentKinds.vendorAppSettings, documentKinds.vendorAppTheme],
    isShown: isShopOwner,
    onPress: opens(() =>
      import('../../designer/staff_apps/StaffAppPage').then((it) => <it.StaffAppPage name="vendor" />),
    ),
  },
  {
    title: 'Delivery Boy App',
    subtitle: () => 'Design for Delivery Boy App',
    icon: 'local_shipping_outlined',
    documents: () => [documentKinds.deliveryAppTheme],
    isShown: isShopOwner,
    onPress: opens(() =>
      import('../../designer/staff_apps/StaffAppPage').then((it) => <it.StaffAppPage name="deliveryBoy" />),
    ),
  },
];

const groups = { Shop: ofShop, App: ofApp, Staff: ofStaff };

export const documentsBehindTiles = (platform: Platform) =>
  Object.values(groups).flatMap((tiles) => tiles.flatMap(({ documents }) => documents?.(platform) ?? []));

/** The page of the "Settings" tab, with tiles for the shop, its app and the apps of its staff. */
export const Dashboard = observer(function Dashboard() {
  const app = useApp();
  const views = useViews();
  const { design, currentSite } = app.model;
  const { url, site } = currentSite;
  if (!url) return <NoSitePage />;
  const shop = htmlToPlainText(site.name) || url;
  return (
    <Page
      title={<SiteTitle />}
      bottomBar={<SaveBarWithDrafts hasAllDrafts document={design.homePage} label="Publish" />}
    >
      {Object.entries(groups).map(([heading, tiles]) => {
        const shown = tiles.filter((tile) => tile.isShown(app));
        return (
          shown.length > 0 && (
            <section key={heading} className="dashboard-group" aria-label={heading}>
              <h2 className="panel-heading">{heading}</h2>
              {shown.map(({ title, subtitle, icon, documents, onPress }) => (
                <PageTile
                  key={title}
                  label={title}
                  icon={editorIcon(icon)}
                  value={detailOfSaved(design, documents?.(site.type) ?? [], subtitle?.(shop))}
                  onPress={() => onPress(views, app)}
                />
              ))}
            </section>
          )
        );
      })}
      {!mayDesign(app) && !isUserKnown(app) && <NoDesignYet />}
    </Page>
  );
});
